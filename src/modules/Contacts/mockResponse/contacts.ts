/**
 * Sample contacts for a campus, a hospital and a camp, in the shape that the contacts answer lists
 * them. Each entry has an id and a name, while phone or email is left out here and there, so that
 * the optional fields are covered too. No id occurs twice across the three lists.
 */
export const campusContacts = [
  {
    id: 'service-desk',
    name: 'Service desk',
    phone: '+33 4 65 71 20 02',
    email: 'service@rivage.example',
  },
  {
    id: 'reception',
    name: 'Reception, building A',
    phone: '+33 4 65 71 20 00',
    email: 'reception@rivage.example',
  },
  { id: 'security', name: 'Security, day and night', phone: '+33 4 65 71 20 99' },
  {
    id: 'site-manager',
    name: 'Léa Marchand, site manager',
    phone: '+33 4 65 71 20 05',
    email: 'lea.marchand@rivage.example',
  },
  {
    id: 'catering',
    name: 'Atelier Catering',
    phone: '+33 4 65 71 20 22',
    email: 'catering@rivage.example',
  },
  { id: 'works-council', name: 'Works council', email: 'works.council@rivage.example' },
]

/**
 * Phone numbers are strings, which keeps the leading zero and the spaces.
 */
export const hospitalContacts = [
  {
    id: 'hospital-service-desk',
    name: 'Service desk',
    phone: '0117 496 4400',
    email: 'service@saltmarsh.example',
  },
  { id: 'porters', name: 'Porters', phone: '0117 496 0120' },
  { id: 'switchboard', name: 'Switchboard', phone: '0117 496 0100' },
  {
    id: 'linen-room',
    name: 'Linen room',
    phone: '0117 496 0345',
    email: 'linen@saltmarsh.example',
  },
  { id: 'chaplaincy', name: 'Chaplaincy', email: 'chaplaincy@saltmarsh.example' },
]

/**
 * Only the camp office has both a phone and an email.
 */
export const campContacts = [
  { id: 'camp-office', name: 'Camp office', phone: '08 5550 1100', email: 'office@tarrin.example' },
  { id: 'medic', name: 'Medic, day and night', phone: '08 5550 1199' },
  { id: 'flights', name: 'Roster flights', email: 'flights@tarrin.example' },
  { id: 'mess-hall', name: 'Mess hall', phone: '08 5550 1120' },
]
