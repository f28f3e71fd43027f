const dayLength = 86_400_000

/** What ends before it begins ends a day later. */
export const getEndAfter = (start: Date, end: Date) =>
  end < start ? new Date(end.getTime() + dayLength) : end
