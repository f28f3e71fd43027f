/** Where the back end has no request types of its own. Each one is the key of its text, too. */
export const requestCategories = [
  'Cleaning',
  'Laundry services',
  'Pest control services',
  'Grounds maintenance',
  'Soft services',
  'Hard services',
  'Waste management',
  'Asset Lifecycle Services',
  'Transportation Services',
] as const
