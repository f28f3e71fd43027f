/**
 * Supplies the sample pickup spots, numbered and sorted from 1 by their place in the list, and the
 * discount tiers.
 */
export const pickupSpots = [
  'Counter by the river',
  'Shelf at the entrance',
  'Reception, building A',
  'Coffee corner, level 3',
].map((name, index) => ({
  pickupSpotId: index + 1,
  name,
  order: index + 1,
  address: null,
  message: null,
}))

export const discountTiers = [
  { id: 1, name: 'I work here' },
  { id: 2, name: 'I am here for training' },
]
