/**
 * A moment of the day that is not to come. In the early afternoon, it is the same day in UTC from
 * Hawaii to New Zealand: noon there is the day before in summer.
 */
export const toFeedbackDate = (day: Date) =>
  new Date(Math.min(new Date(day).setHours(13), Date.now())).toISOString()
