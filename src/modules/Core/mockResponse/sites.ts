/*
 * Holds the sample sites and the codes to join them. Each site spreads `common` first, so a field
 * written after it wins, as the restriction level of the data centre does. The records differ in
 * what they lack: an address, a position, pictures or a description, so readers have to cope with
 * each of these gaps. Other sample modules find sites by `id`, which makes a changed id reach the
 * offered services and the user context.
 */
import { europe, resources } from './contracts'
import { australianDollar, euro, krona, pound } from './currencies'

/** What is the same at all sites. */
const common = {
  locationtype: 'Site',
  siteMapImage: '',
  selfRegistrationDuration: null,
  siteAccessRestrictionLevelId: null,
}

/**
 * The Markdown is wrapped in a paragraph, not converted, so its asterisks and table bars also
 * stand in `html`.
 */
const describe = (markdown: string) => ({ markdown, html: `<p>${markdown}</p>` })

/**
 * The site of the sample user. Its id is also written out as text in the mock answer for the
 * available services; if the two differed, that answer would hold only the basic services.
 */
export const campus = {
  ...common,
  id: 'rivage-campus',
  name: 'Rivage Campus',
  contractId: europe.id,
  address: {
    line1: '14 quai des Aulnes',
    line2: 'Bâtiment C',
    line3: '',
    city: 'Lyon',
    postalCode: '69002',
    stateOrProvince: 'Auvergne-Rhône-Alpes',
    country: 'France',
  },
  geoCoordinates: { latitude: 45.7401, longitude: 4.8163 },
  images: ['campus'],
  currency: euro,
  additionalInfo: describe(`
Four buildings around a garden, ten minutes on foot from the station. About **2,400 people** work here.

### Opening hours
| Place | Open |
|---|---|
| Reception | Monday to Friday, 7:00 to 20:00 |
| Restaurant *Le Ponton* | 11:30 to 14:30 |
| Gym and showers | 6:30 to 21:00 |

### Getting here
- Tram T1, stop *Quai des Aulnes*
- 300 bicycle stands below building A
- Visitors park on level -2; reception hands out the ticket
`),
}

/**
 * Shares its contract with the campus but not its currency, so neither can be derived from the
 * other. Lying west of Greenwich, it has a negative longitude.
 */
export const hospital = {
  ...common,
  id: 'saltmarsh-hospital',
  name: 'Saltmarsh Hospital',
  contractId: europe.id,
  address: {
    line1: '2 Harbour Walk',
    line2: '',
    line3: '',
    city: 'Bristol',
    postalCode: 'BS1 6XN',
    stateOrProvince: '',
    country: 'United Kingdom',
  },
  geoCoordinates: { latitude: 51.4482, longitude: -2.5991 },
  images: ['hospital'],
  currency: pound,
  additionalInfo: describe(`
A general hospital with **640 beds**. The services in this app are for staff; patients and visitors ask at the main desk.

### Good to know
- The staff restaurant on level 2 is open day and night.
- Lockers and scrubs: level 0, next to the west lifts.
- For anything that can't wait, call the service desk on extension **4400**.
`),
}

/**
 * The site that offers the shop in place of the food pages. It lies south of the equator, hence
 * the negative latitude, and belongs to the other contract than the campus and the hospital.
 */
export const camp = {
  ...common,
  id: 'mount-tarrin-camp',
  name: 'Mount Tarrin Camp',
  contractId: resources.id,
  address: {
    line1: 'Tarrin Access Road',
    line2: 'Kilometre 84',
    line3: '',
    city: 'Newman',
    postalCode: '6753',
    stateOrProvince: 'Western Australia',
    country: 'Australia',
  },
  geoCoordinates: { latitude: -23.1874, longitude: 119.4128 },
  images: ['camp'],
  currency: australianDollar,
  additionalInfo: describe(`
Home to **780 people** on an eight-days-on, six-days-off roster.

### On arrival
1. Collect your room key at the office. After 22:00 it is in the key box; the code is in your travel mail.
2. Fill your water bottle. Drink before you are thirsty.
3. Tell the office about any food that you can't eat.

The mess hall opens at **4:15** for breakfast, and crib lunches are ready from 4:00.
`),
}

/**
 * Not one of the `large` sites, so `getServices` gives it the basic services and no retail entry.
 * Without pictures `images` is an empty list, not null.
 */
export const offices = {
  ...common,
  id: 'keizer-offices',
  name: 'Keizer Offices',
  contractId: europe.id,
  address: {
    line1: 'Houtmankade 210',
    line2: '',
    line3: '',
    city: 'Amsterdam',
    postalCode: '1013 RH',
    stateOrProvince: '',
    country: 'Netherlands',
  },
  geoCoordinates: { latitude: 52.3893, longitude: 4.8831 },
  images: [],
  currency: euro,
  additionalInfo: describe('Three floors by the water. Ring the bell marked **Halden Voss**.'),
}

/**
 * Address and position are null as a whole, so code that prints the one or measures a distance
 * from the other has to check before it reads a field.
 */
export const fieldTeams = {
  ...common,
  id: 'field-teams-europe',
  name: 'Field Teams Europe',
  contractId: europe.id,
  address: null,
  geoCoordinates: null,
  images: [],
  currency: euro,
  additionalInfo: describe('For everybody who works on the road and belongs to no building.'),
}

/** Open only to those whom the site itself has invited. */
export const dataCentre = {
  ...common,
  id: 'tallvik-data-centre',
  name: 'Tallvik Data Centre',
  contractId: resources.id,
  address: {
    line1: '',
    line2: '',
    line3: '',
    city: 'Luleå',
    postalCode: '',
    stateOrProvince: '',
    country: 'Sweden',
  },
  geoCoordinates: { latitude: 65.5806, longitude: 22.1937 },
  images: [],
  currency: krona,
  additionalInfo: null,
  siteAccessRestrictionLevelId: 'by-invitation',
}

/**
 * This is the list that the public sites request answers with, and `toActiveSite` takes its
 * parameter type from it. A new site needs an entry in `siteCodes` too; without one its code in
 * the user context is blank.
 */
export const sites = [campus, hospital, camp, offices, fieldTeams, dataCentre]

/** What people type to join a site. */
export const siteCodes = new Map([
  [campus.id, 'RIVAGE'],
  [hospital.id, 'SALTMARSH'],
  [camp.id, 'TARRIN'],
  [offices.id, 'KEIZER'],
  [fieldTeams.id, 'FIELD'],
  [dataCentre.id, 'TALLVIK'],
])
