/*
 * Sample facilities of a camp, two that serve food and two without a type. Their hours hold on
 * every day, so none of them names weekdays.
 */
import { createFacility } from './createFacility'
import { facilityIds } from './facilityIds'
import { dayAndNight, everyDay, hours } from './hours'

/**
 * The mess hall has two entries for the same days, a morning and an evening one, so a day's times
 * consist of two ranges. The office has no image, and the laundry is open day and night. Where
 * email or phone is left out, `createFacility` fills in an empty string.
 */
export const campFacilities = [
  createFacility({
    id: facilityIds.messHall,
    title: 'Mess hall',
    description:
      'Crib lunches are ready from 4:00. Tell the office about any food that you can’t eat, and the kitchen cooks around it.',
    phone: '08 5550 1120',
    images: ['restaurant'],
    openingHours: [hours(everyDay, '04:15', '08:00'), hours(everyDay, '17:00', '20:30')],
    type: 'Food - Non-retail',
  }),
  createFacility({
    id: facilityIds.kiosk,
    title: 'Kiosk',
    description: 'Bowls, coffee and something sweet, next to the gym.',
    images: ['coffee-bar'],
    openingHours: [hours(everyDay, '05:00', '21:00')],
    type: 'Food - Non-retail',
  }),
  createFacility({
    id: 'tarrin-office',
    title: 'Camp office',
    description: 'Room keys, flights, mail. After hours your key is in the box by the door.',
    email: 'office@tarrin.example',
    phone: '08 5550 1100',
    images: [],
    openingHours: [hours(everyDay, '05:00', '22:00')],
  }),
  createFacility({
    id: 'tarrin-laundry',
    title: 'Laundry',
    description: 'One in each block. Powder is free, the dryers take 40 minutes.',
    images: ['laundry'],
    openingHours: [dayAndNight],
  }),
]
