/** The subjects among which people choose, in two groups. */
export const preferences = [
  { id: 'sports', name: 'Sports and health', type: 'Free time', description: '' },
  { id: 'music', name: 'Music and parties', type: 'Free time', description: '' },
  { id: 'food', name: 'Food and drinks', type: 'Free time', description: '' },
  { id: 'courses', name: 'Courses', type: 'Work', description: '' },
  { id: 'safety', name: 'Safety', type: 'Work', description: '' },
  { id: 'mobility', name: 'On the way', type: 'Work', description: '' },
] as const

/**
 * A union of the exact names above, which exists because of "as const". A sample event with a
 * misspelt subject doesn't compile, and a renamed subject has to be renamed there too.
 */
export type PreferenceName = (typeof preferences)[number]['name']
