import { type PreferenceName, preferences } from './preferences'

interface Sample {
  id: string
  name: string
  description: string
  location: string
  image?: string
  /** Its days, counted from today. */
  days: [number, ...number[]]
  /** Hours of the day, such as 17.5. */
  from: number
  to: number
  about: PreferenceName[]
}

/** So many days from today, at an hour, as the back end writes it. */
const toMoment = (day: number, hour: number) => {
  const date = new Date()
  date.setDate(date.getDate() + day)
  date.setHours(Math.floor(hour), (hour % 1) * 60, 0, 0)
  return `${date.toISOString().slice(0, 19)}Z`
}

/** So many days after another one, as the back end writes it. */
const addDays = (moment: string, days: number) => {
  const date = new Date(moment)
  date.setUTCDate(date.getUTCDate() + days)
  return date.toISOString().slice(0, 10)
}

/** An event as the back end keeps it. Its days are always near. */
export const createEvent = (
  { image, days, from, to, about, ...event }: Sample,
  { id, name }: { id: string; name: string },
) => ({
  ...event,
  title: '',
  type: '',
  publishedDate: toMoment(-20, 9),
  link: { url: '', text: '' },
  eventType: null,
  facility: null,
  startDate: toMoment(days[0], from),
  endDate: toMoment(days.at(-1) ?? 0, to),
  eventDates: days.map(day => addDays(toMoment(days[0], from), day - days[0])),
  preferences: preferences.filter(preference => about.some(word => word === preference.name)),
  images: image ? [image] : [],
  isUserInterested: false,
  sites: [{ id, name }],
})

export type StoredEvent = ReturnType<typeof createEvent>

/** The list doesn't tell everything. */
export const toListedEvent = ({ eventType, facility, sites, ...event }: StoredEvent) => event
