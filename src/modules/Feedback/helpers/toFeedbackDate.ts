/** A moment of the day that is not to come. Noon: a midnight of Europe is the day before in UTC. */
export const toFeedbackDate = (day: Date) =>
  new Date(Math.min(new Date(day).setHours(12), Date.now())).toISOString()
