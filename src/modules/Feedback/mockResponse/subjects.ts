/*
 * Derives the mock subjects by looking up each area in a small table.
 */
import { areaTypes } from './lists'

/**
 * Each key must equal an id built in the lists, or its subjects never appear. 'cleaning-toilets'
 * gives 'cleaning-toilets-1' and 'cleaning-toilets-2'.
 */
const subjects: Record<string, string[]> = {
  'cleaning-toilets': ['Soap and paper', 'Cleanliness'],
  'catering-lunch': ['Choice of dishes', 'Portions', 'Waiting time'],
  'catering-coffee-bar': ['Opening hours', 'Taste'],
  'reception-parcels': ['Lost parcel', 'Pick-up'],
  'maintenance-lifts': ['Accessibility', 'Out of service'],
  'transport-shuttle': ['Driver', 'Punctuality', 'Timetable'],
}

/** Only a few areas are divided any further. */
export const subjectTypes = areaTypes.flatMap(({ id: areaTypeId }) =>
  (subjects[areaTypeId] ?? []).map((name, index) => ({
    id: `${areaTypeId}-${index + 1}`,
    name,
    areaTypeId,
  })),
)
