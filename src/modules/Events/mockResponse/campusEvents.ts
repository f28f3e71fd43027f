/*
 * Makes the sample events of the campus site, which the mock answers serve as the list. Each
 * sample gives its days as distances from today and its hours as decimal numbers; createEvent
 * turns them into the moments and dates of a stored event. The subjects in about have to be names
 * from the preferences, since createEvent looks them up by name.
 */
import { campus } from '@/modules/Core/mockResponse/sites'
import { createEvent } from './createEvent'

/**
 * A function, so that today is the day of the call and not the day when the module was loaded. The
 * order matters: the mock answer for a single event takes the first one. Of the yoga class, 11.25
 * to 12 means 11:15 to 12:00, with the start written for day 0 and the end for day 16. The concert
 * runs from 19.5 to 0.5, so its end is written as 00:30 on day 10, before its start, and
 * getOccurrences moves it to the following night.
 */
export const createCampusEvents = () => [
  createEvent(
    {
      id: 'yoga-class',
      name: 'Yoga before lunch',
      description:
        'Forty minutes for your back, your neck and your mood. No experience needed, and nobody looks at your socks.\n\nMats are there. Showers are next door.',
      location: 'Gym, building A',
      image: 'yoga-class',
      days: [0, 2, 7, 9, 14, 16],
      from: 11.25,
      to: 12,
      about: ['Sports and health'],
    },
    campus,
  ),
  createEvent(
    {
      id: 'bicycle-repair',
      name: 'Bicycle check: brakes, lights, chain',
      description:
        'Leave your bicycle in the morning and ride home on a safe one. The check is free; parts cost what they cost.',
      location: 'Workshop below building A',
      image: 'bicycle-repair',
      days: [0, 7, 14, 21],
      from: 8,
      to: 18,
      about: ['On the way'],
    },
    campus,
  ),
  createEvent(
    {
      id: 'terrace-breakfast',
      name: 'Breakfast on the terrace',
      description:
        'Croissants, fruit and the first coffee with a view of the river. If it rains, we meet under the glass roof.',
      location: 'Terrace, building D',
      image: 'terrace',
      days: [1],
      from: 7.5,
      to: 9.5,
      about: ['Food and drinks'],
    },
    campus,
  ),
  createEvent(
    {
      id: 'chart-workshop',
      name: 'Say it with a chart',
      description:
        'Bring one of your slides and leave with a better one. For twelve people; Amandine from the design team shows how.',
      location: 'Room Garonne, building B',
      image: 'workshop',
      days: [1, 15],
      from: 10,
      to: 12,
      about: ['Courses'],
    },
    campus,
  ),
  createEvent(
    {
      id: 'planting-day',
      name: 'Planting day in the campus garden',
      description: 'Tomatoes, beans and a lot of earth. Old shoes are a good idea.',
      location: 'Behind building B',
      image: 'garden',
      days: [3],
      from: 14,
      to: 17,
      about: ['Food and drinks', 'Sports and health'],
    },
    campus,
  ),
  createEvent(
    {
      id: 'first-aid-course',
      name: 'First aid: the first ten minutes',
      description:
        'What to do until the ambulance is there, and what better not. The course takes a day, counts as work, and includes lunch.',
      location: 'Room Saône, building C',
      image: 'first-aid-course',
      days: [6, 20],
      from: 9,
      to: 17,
      about: ['Courses', 'Safety'],
    },
    campus,
  ),
  createEvent(
    {
      id: 'campus-concert',
      name: 'The campus concert',
      description:
        'Accounting plays the bass, the kitchen sings, and Salma from building C has the drums.\n\nDoors open half an hour before. Bring your family.',
      location: 'Restaurant Le Ponton',
      image: 'concert',
      days: [10],
      from: 19.5,
      to: 0.5,
      about: ['Music and parties'],
    },
    campus,
  ),
]
