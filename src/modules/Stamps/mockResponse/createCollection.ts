/** The next coffee is free after these. */
export const stampsToCollectReward = 9

export const createCollection = (stampsCollected: number) => ({
  stampsCollected,
  stampsToCollectReward,
  isRewardAvailable: stampsCollected >= stampsToCollectReward,
})
