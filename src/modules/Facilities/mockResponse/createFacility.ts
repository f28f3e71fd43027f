/*
 * Builds a full sample facility from the few fields that a sample has to give.
 */
import type { hours } from './hours'

/**
 * The position goes into the id of the type, so reordering changes ids: `Conference Catering`, at
 * index 4, gets `224960004`.
 */
const types = [
  'Food - Retail',
  'Food - Non-retail',
  'Non-food - Non-retail',
  'Non-food - Retail',
  'Conference Catering',
] as const

interface Sample {
  id: string
  title: string
  description: string
  email?: string
  phone?: string
  externalUrl?: string
  images: string[]
  openingHours: ReturnType<typeof hours>[]
  /** Without one it sells nothing. */
  type?: (typeof types)[number]
  menuNote?: string
}

/**
 * `facility` is spread last, so given fields replace the defaults. Without a `type` the name is
 * just the title.
 */
export const createFacility = ({ type, ...facility }: Sample) => ({
  name: [type, facility.title].filter(Boolean).join(': '),
  email: '',
  phone: '',
  sequence: 0,
  access: '',
  longitude: '',
  latitude: '',
  isFoodFacilityType: type?.startsWith('Food') ?? false,
  facilityType: type ? { id: String(224960000 + types.indexOf(type)), name: type } : null,
  menuNote: '',
  ...facility,
})
