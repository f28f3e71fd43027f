import type { SupplierMap } from '../types/SupplierMap'

/** Around the campus. Only the stand-in back end has pictures for it. */
export const supplierMap: SupplierMap = {
  latitude: 45.7401,
  longitude: 4.8163,
  suppliers: [
    {
      name: 'Ferme des Trois Saules',
      addressLine1: '62 chemin des Saules',
      addressLine2: '',
      postalCode: '69390',
      city: 'Vernaison',
      latitude: 45.6483,
      longitude: 4.8106,
      iconUrl: '/pictures/farm-logo.svg',
      httpLink: 'www.troissaules.example',
      description:
        'Nine hectares of vegetables, twelve kilometres from your plate. What is ripe on Monday is on the menu on Tuesday; the peelings go back to the goats.',
    },
    {
      name: 'Boulangerie Marchetti',
      addressLine1: '8 rue du Four',
      addressLine2: 'Cour intérieure',
      postalCode: '69100',
      city: 'Villeurbanne',
      latitude: 45.7719,
      longitude: 4.8902,
      iconUrl: '/pictures/bakery-logo.svg',
      httpLink: 'www.marchetti.example',
      description:
        'Sourdough that rests for 30 hours, baked at three in the morning and brought by cargo bike before you arrive.',
    },
    {
      name: 'Torréfaction du Pont',
      addressLine1: '21 montée du Pont',
      addressLine2: '',
      postalCode: '69760',
      city: 'Limonest',
      latitude: 45.8069,
      longitude: 4.7719,
      iconUrl: '/pictures/coffee-logo.svg',
      httpLink: 'www.cafedupont.example',
      description:
        'Roasts the beans for the Café des Aulnes in small drums, and has known the growers for fifteen years.',
    },
    {
      name: 'Blanchisserie Eau Claire',
      addressLine1: '140 avenue des Tilleuls',
      addressLine2: 'Hall 3',
      postalCode: '69800',
      city: 'Saint-Priest',
      latitude: 45.6972,
      longitude: 4.944,
      iconUrl: '/pictures/laundry-logo.svg',
      httpLink: 'www.eauclaire.example',
      description: '',
    },
  ],
}
