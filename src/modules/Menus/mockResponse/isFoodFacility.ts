/**
 * Accepts a place whose type name starts with "Food", in that case; without a type it is refused.
 */
interface Place {
  facilityType: { name: string } | null
}

export const isFoodFacility = ({ facilityType }: Place) =>
  facilityType?.name.startsWith('Food') ?? false
