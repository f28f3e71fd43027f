/*
 * Sample facilities of a hospital: a restaurant that never closes, a desk and a place for linen.
 */
import { createFacility } from './createFacility'
import { facilityIds } from './facilityIds'
import { dayAndNight, everyDay, hours, workdays } from './hours'

/**
 * The meal times of the restaurant are only part of its description; its entry says open all day.
 * The linen room needs two entries because its hours differ at the weekend: 05:30 to 21:30 on
 * workdays, 06:00 to 14:00 on Saturday and Sunday.
 */
export const hospitalFacilities = [
  createFacility({
    id: facilityIds.staffRestaurant,
    title: 'Staff restaurant',
    description:
      'Level 2, above the main entrance. Hot meals from 11:30 to 14:30 and from 17:00 to 20:00; soup, toast and fruit at any hour of the night.',
    phone: '0117 496 0220',
    images: ['restaurant'],
    openingHours: [dayAndNight],
    type: 'Food - Non-retail',
  }),
  createFacility({
    id: 'saltmarsh-main-desk',
    title: 'Main desk',
    description: 'For patients, visitors and everybody who is lost.',
    email: 'desk@saltmarsh.example',
    phone: '0117 496 0100',
    images: ['reception'],
    openingHours: [hours(everyDay, '06:00', '22:00')],
    type: 'Non-food - Non-retail',
  }),
  createFacility({
    id: 'saltmarsh-linen',
    title: 'Scrubs and linen',
    description: 'Level 0, next to the west lifts. Clean scrubs against used ones.',
    phone: '0117 496 0340',
    images: [],
    openingHours: [
      hours(workdays, '05:30', '21:30'),
      hours(['Saturday', 'Sunday'], '06:00', '14:00'),
    ],
    type: 'Non-food - Non-retail',
  }),
]
