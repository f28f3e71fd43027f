/*
 * Makes sample events for three other sites: a hospital, a camp and a data centre. They pass
 * through createEvent like those of the campus, with days counted from today, and differ in the
 * site that is stored with each.
 */
import { camp, dataCentre, hospital } from '@/modules/Core/mockResponse/sites'
import { createEvent } from './createEvent'

/**
 * The refresher on days 2, 5 and 9 starts at 8:00 on day 2, and its endDate is 10:00 on day 9; the
 * days between are found only in eventDates. The tour names no image, so its images are empty.
 */
export const createOtherEvents = () => [
  createEvent(
    {
      id: 'back-school',
      name: 'A strong back for long shifts',
      description: 'Lifting, turning, standing: the physiotherapists show how it hurts less.',
      location: 'Therapy room 3, level 1',
      image: 'yoga-class',
      days: [0, 7, 14],
      from: 14.5,
      to: 15.25,
      about: ['Sports and health'],
    },
    hospital,
  ),
  createEvent(
    {
      id: 'resuscitation-refresher',
      name: 'Resuscitation refresher',
      description:
        'Once a year for everybody with patients. Please come in clothes you can kneel in.',
      location: 'Skills lab, level 4',
      image: 'first-aid-course',
      days: [2, 5, 9],
      from: 8,
      to: 10,
      about: ['Courses', 'Safety'],
    },
    hospital,
  ),
  createEvent(
    {
      id: 'camp-music',
      name: 'Open stage in the wet mess',
      description: 'Three songs each. There is a guitar, a keyboard and a friendly crowd.',
      location: 'Wet mess',
      image: 'concert',
      days: [1, 8],
      from: 18.5,
      to: 21,
      about: ['Music and parties'],
    },
    camp,
  ),
  createEvent(
    {
      id: 'data-centre-tour',
      name: 'A walk through the cold aisle',
      description: 'Warm clothes, no phones.',
      location: 'Gate 2',
      days: [4],
      from: 10,
      to: 11,
      about: ['Safety'],
    },
    dataCentre,
  ),
]
