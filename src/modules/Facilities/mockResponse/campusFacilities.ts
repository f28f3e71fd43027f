/*
 * Sample facilities of a campus, built with `createFacility` and used by this module's mock
 * answers and by `provideCampus`. Between them they cover each type that `createFacility` knows,
 * and the cases that the cards, the carousel and the opening hours have to deal with: with and
 * without images, with and without an email address, open on some days, on workdays or around the
 * clock. The places to eat and the catering take their ids from `facilityIds`, so that other
 * sample data can refer to them; the others have theirs written out, as nothing here shares them.
 */
import { createFacility } from './createFacility'
import { facilityIds } from './facilityIds'
import { dayAndNight, everyDay, hours, workdays } from './hours'

/**
 * The first entry has to stay first if the mocked `getOne` is to keep answering with Le Ponton, as
 * it takes index 0 whatever id is asked for. Some entries are out of order, which puts the sorting
 * to use: the café lists Friday before Monday to Thursday, and `getOpeningHours` turns that round,
 * since their first days have the indexes 4 and 0. The laundry names Thursday before Tuesday. The
 * shop has two ranges on the same workdays, and the gym has an `externalUrl`, which takes
 * precedence over the pages of the site.
 */
export const campusFacilities = [
  createFacility({
    id: facilityIds.ponton,
    title: 'Le Ponton',
    description:
      'The restaurant by the river, on the ground floor of building B. Four counters, a salad bar and 320 seats; in summer another 60 on the terrace. It is quietest before noon and after 13:15.',
    email: 'leponton@rivage.example',
    phone: '+33 4 65 71 20 10',
    images: ['restaurant'],
    openingHours: [hours(workdays, '11:30', '14:30')],
    type: 'Food - Non-retail',
    menuNote: 'The grill is closed on Fridays. Try the fish instead.',
  }),
  createFacility({
    id: facilityIds.coffeeBar,
    title: 'Café des Aulnes',
    description:
      'Coffee from a roaster in the old town, pastries from seven in the morning, and sandwiches until they are gone. Bring your own cup and pay 20 cents less.',
    email: 'cafe@rivage.example',
    phone: '+33 4 65 71 20 14',
    images: ['coffee-bar'],
    openingHours: [
      hours(['Friday'], '07:30', '16:00'),
      hours(['Monday', 'Tuesday', 'Wednesday', 'Thursday'], '07:30', '17:30'),
    ],
    type: 'Food - Retail',
  }),
  createFacility({
    id: facilityIds.verriere,
    title: 'La Verrière',
    description:
      'Bowls, soups and one dish from somewhere else each week, on the terrace of building D, and under its glass roof when it rains. Order ahead and skip the line.',
    email: 'laverriere@rivage.example',
    phone: '+33 4 65 71 20 18',
    images: ['terrace'],
    openingHours: [hours(['Monday', 'Tuesday', 'Wednesday', 'Thursday'], '12:00', '14:00')],
    type: 'Food - Non-retail',
  }),
  createFacility({
    id: 'la-petite-boutique',
    title: 'La Petite Boutique',
    description:
      'Fruit, cold drinks, umbrellas, stamps, a card for the colleague who leaves today. Parcels can be sent and picked up here.',
    phone: '+33 4 65 71 20 31',
    images: ['shop'],
    openingHours: [hours(workdays, '08:00', '10:00'), hours(workdays, '12:00', '18:00')],
    type: 'Non-food - Retail',
  }),
  createFacility({
    id: facilityIds.catering,
    title: 'Atelier Catering',
    description:
      'Coffee, lunch or a small buffet, brought to your meeting room. Please order by 15:00 on the day before.',
    email: 'catering@rivage.example',
    phone: '+33 4 65 71 20 22',
    images: [],
    openingHours: [hours(workdays, '07:00', '16:00')],
    type: 'Conference Catering',
  }),
  createFacility({
    id: 'gym',
    title: 'Gym and showers',
    description:
      'Below building C. Your badge opens the door; towels are in the cupboard on the left. Classes take place at noon and at 17:30.',
    email: 'gym@rivage.example',
    phone: '+33 4 65 71 20 45',
    externalUrl: 'https://gym.rivage.example/classes',
    images: ['gym'],
    openingHours: [hours(everyDay, '06:30', '21:00')],
    type: 'Non-food - Non-retail',
  }),
  createFacility({
    id: 'reception',
    title: 'Reception',
    description:
      'In the hall of building A. Visitors sign in here and get a ticket for the car park. Lost property is kept for three months.',
    email: 'reception@rivage.example',
    phone: '+33 4 65 71 20 00',
    images: ['reception'],
    openingHours: [hours(workdays, '07:00', '20:00')],
    type: 'Non-food - Non-retail',
  }),
  createFacility({
    id: 'laundry',
    title: 'Laundry and alterations',
    description:
      'Hand it in on Tuesday, have it back on Thursday. Shirts, suits, dresses, and a new zip if you need one.',
    phone: '+33 4 65 71 20 52',
    images: ['laundry'],
    openingHours: [hours(['Thursday', 'Tuesday'], '08:00', '10:30')],
    type: 'Non-food - Non-retail',
  }),
  createFacility({
    id: 'bicycle-workshop',
    title: 'Bicycle workshop',
    description:
      'Below building A, next to the stands. Brakes and tubes while you wait, all else until the evening.',
    phone: '+33 4 65 71 20 57',
    images: ['bicycle-repair'],
    openingHours: [hours(['Wednesday'], '08:00', '18:00')],
    type: 'Non-food - Non-retail',
  }),
  createFacility({
    id: 'first-aid',
    title: 'First aid and security',
    description: 'Next to the main gate. If somebody could get hurt, call first and explain later.',
    phone: '+33 4 65 71 44 00',
    images: [],
    openingHours: [dayAndNight],
    type: 'Non-food - Non-retail',
  }),
]
