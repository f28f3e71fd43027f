const fewestInitials = 4
const week = Array.from({ length: 7 }, (_, index) => new Date(2023, 0, index + 1))

const write = (locale: string | undefined, day: Date) =>
  day.toLocaleDateString(locale, { weekday: 'short' })
const writeInitial = (locale: string | undefined, day: Date) =>
  write(locale, day).charAt(0).toLocaleUpperCase(locale)

/** The heading of a weekday: its first letter, or its short name where most days begin alike. */
export const writeWeekday = (locale: string | undefined, day: Date) => {
  const initials = new Set(week.map(other => writeInitial(locale, other)))
  return initials.size < fewestInitials ? write(locale, day) : writeInitial(locale, day)
}
