interface Place {
  facilityType?: { name: string }
}

export const isFoodFacility = ({ facilityType }: Place) =>
  facilityType?.name.startsWith('Food') ?? false
