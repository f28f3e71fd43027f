/*
 * Checks a site's stamp card as it comes from the back end; a missing or malformed reward flag
 * counts as false, whereas a bad count fails the check.
 */
import { boolean, fallback, type InferOutput, number, object } from 'valibot'

/** The user's card at a site. */
export const StampCollection = object({
  stampsCollected: number(),
  stampsToCollectReward: number(),
  isRewardAvailable: fallback(boolean(), false),
})
export type StampCollection = InferOutput<typeof StampCollection>
