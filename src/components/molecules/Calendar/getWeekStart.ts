const sunday = 7

/** The kind of calendar whose weeks begin as in the country; not every browser knows. */
export const getWeekStart = (locale: string) => {
  const start = new Intl.Locale(locale).getWeekInfo?.().firstDay
  if (start) return start === sunday ? 'gregory' : 'iso8601'
}
