/**
 * Building blocks for sample opening hours, in which an empty `day` list stands for every day.
 */
export const workdays = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday']
export const everyDay: string[] = []

export const hours = (day: string[], openTime: string, closeTime: string) => ({
  name: 'Opening hours',
  day,
  openTime,
  closeTime,
  isOpenAllDay: false,
})

export const dayAndNight = { ...hours(everyDay, '', ''), isOpenAllDay: true }
