/** The subjects among which people choose, in two groups. */
export const preferences = [
  { id: 'sports', name: 'Sports and health', type: 'Free time' },
  { id: 'music', name: 'Music and parties', type: 'Free time' },
  { id: 'food', name: 'Food and drinks', type: 'Free time' },
  { id: 'courses', name: 'Courses', type: 'Work' },
  { id: 'safety', name: 'Safety', type: 'Work' },
  { id: 'mobility', name: 'On the way', type: 'Work' },
] as const

export type PreferenceName = (typeof preferences)[number]['name']
