import type { DiscountTier } from '../types/DiscountTier'
import type { PickupSpot } from '../types/PickupSpot'

export const pickupSpots: PickupSpot[] = [
  'Counter by the river',
  'Shelf at the entrance',
  'Reception, building A',
  'Coffee corner, level 3',
].map((name, index) => ({ pickupSpotId: index + 1, name }))

export const discountTiers: DiscountTier[] = [
  { id: 1, name: 'I work here' },
  { id: 2, name: 'I am here for training' },
]
