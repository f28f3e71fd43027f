import type { OpeningHoursEntry } from '../types/Facility'

export const workdays = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday']
export const everyDay: string[] = []

export const hours = (day: string[], openTime: string, closeTime: string): OpeningHoursEntry => ({
  day,
  openTime,
  closeTime,
  isOpenAllDay: false,
})

export const dayAndNight: OpeningHoursEntry = {
  day: everyDay,
  openTime: '',
  closeTime: '',
  isOpenAllDay: true,
}
