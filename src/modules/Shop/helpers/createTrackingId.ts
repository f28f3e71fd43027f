const maxRandom = 10_000_000

/** By it the back end knows all posts of one order, also where it has lost the answer to the first. */
export const createTrackingId = (facilityId: string) =>
  facilityId + Date.now().toString(36) + Math.floor(Math.random() * maxRandom).toString(36)
