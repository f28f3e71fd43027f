/** The places to eat, for the sample data of those who cook for them. */
export const facilityIds = {
  /** The restaurant of the campus. */
  ponton: 'le-ponton',
  /** The smaller one, under the glass roof. */
  verriere: 'la-verriere',
  coffeeBar: 'cafe-des-aulnes',
  /** Brings food to meetings. */
  catering: 'atelier-catering',
  staffRestaurant: 'saltmarsh-restaurant',
  messHall: 'tarrin-mess-hall',
  kiosk: 'tarrin-kiosk',
} as const
