export const noTime = { pickupTimeSlotId: null, pickupTime: null }

/** Without a place there is no time either: each place has its own. */
export const noPlace = { pickupSpotId: null, pickupSpotName: null, ...noTime }
