/**
 * Derives the mock services and areas from one table, so that the two lists agree on their ids.
 * The keys are the services, in the order in which they are listed, and the values are their
 * areas.
 */
const areas = {
  Cleaning: [
    'Bedrooms',
    'Corridors and stairs',
    'Desks',
    'Kitchens',
    'Laundry',
    'Showers',
    'Toilets',
    'Windows',
  ],
  Catering: [
    'Breakfast',
    'Coffee bar',
    'Crib lunches',
    'Dinner',
    'Lunch',
    'Snacks and drinks',
    'Special diets',
    'Vending machines',
  ],
  Reception: ['Badges', 'Deliveries', 'Key box', 'Lost property', 'Parcels', 'Visitors'],
  Security: ['Car park', 'Doors and gates', 'Evacuation', 'Lockers', 'Night patrol', 'Turnstiles'],
  'Heating and cooling': ['Air quality', 'Bedrooms', 'Gym', 'Meeting rooms', 'Noise', 'Offices'],
  Maintenance: [
    'Electricity',
    'Furniture',
    'Lifts',
    'Lighting',
    'Paint and walls',
    'Plumbing',
    'Roof and leaks',
    'Signs',
  ],
  Grounds: ['Benches', 'Lawns', 'Paths', 'Playing field', 'Snow and ice', 'Trees'],
  Transport: ['Airport bus', 'Bicycles', 'Car sharing', 'Parking', 'Roster flights', 'Shuttle'],
  'Meeting rooms': ['Booking', 'Catering', 'Equipment', 'Layout', 'Sound', 'Video calls'],
}

/**
 * 'Heating and cooling' becomes 'heating-and-cooling'. Services and areas both get their ids here,
 * which is how `serviceTypeId` matches a service.
 */
const toId = (name: string) => name.toLowerCase().replaceAll(' ', '-')

export const feedbackTypes = [
  { id: 'feedback', name: 'Feedback' },
  { id: 'compliment', name: 'Compliment' },
  { id: 'complaint', name: 'Complaint' },
]

export const serviceTypes = Object.keys(areas).map(name => ({ id: toId(name), name }))

/**
 * The service is part of the id because names return: 'Bedrooms' gives both 'cleaning-bedrooms'
 * and 'heating-and-cooling-bedrooms'.
 */
export const areaTypes = Object.entries(areas).flatMap(([service, names]) =>
  names.map(name => ({
    id: `${toId(service)}-${toId(name)}`,
    name,
    serviceTypeId: toId(service),
  })),
)
