import type { StampCollection } from '../types/StampCollection'

/** The next coffee is free after these. */
export const stampsToCollectReward = 9

export const createCollection = (stampsCollected: number): StampCollection => ({
  stampsCollected,
  stampsToCollectReward,
  isRewardAvailable: stampsCollected >= stampsToCollectReward,
})
