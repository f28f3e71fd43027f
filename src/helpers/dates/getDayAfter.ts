/** Midnight, some days after today. */
export const getDayAfter = (days: number) => {
  const now = new Date()
  return new Date(now.getFullYear(), now.getMonth(), now.getDate() + days)
}
