/**
 * Building blocks that the formatters spread together. The weekday set contains the day set, so a
 * change there reaches both.
 */
export const timeOptions: Intl.DateTimeFormatOptions = { hour: '2-digit', minute: '2-digit' }

export const dayOptions: Intl.DateTimeFormatOptions = {
  year: 'numeric',
  month: '2-digit',
  day: '2-digit',
}

export const weekdayOptions: Intl.DateTimeFormatOptions = { weekday: 'short', ...dayOptions }
