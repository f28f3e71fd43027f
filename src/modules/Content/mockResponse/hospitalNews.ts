/*
 * Supplies three sample news for a hospital, written as HTML and dated by `createNews` relative to
 * the moment of the call.
 */
import { createNews } from './createNews'

/**
 * All three have an image, so none ends up with an empty `images` list. Only the middle one, at
 * index 1, gets American dates: it was published 67 hours ago, or 2 days and 19 hours.
 */
export const createHospitalNews = () =>
  createNews([
    {
      id: 'night-meals',
      title: 'Hot meals at three in the morning',
      details: `
<p>Nights are long enough. From this week on, the staff restaurant serves <b>two hot dishes all night</b>, one of them without meat.</p>
<p>Order in the app before two o’clock, and it waits for you at the counter.</p>`,
      type: 'Featured',
      image: 'restaurant',
      hoursAgo: 20,
    },
    {
      id: 'staff-shuttle',
      title: 'Late shift? The shuttle waits for you',
      details:
        '<p>After 21:30 it leaves from the west entrance only when the last ward has handed over. Show your badge, sit down, fall asleep; the driver wakes you up.</p>',
      type: 'Staff',
      image: 'shuttle',
      hoursAgo: 67,
    },
    {
      id: 'physio-discount',
      title: 'Ten per cent off at the gym on Harbour Walk',
      details:
        '<p>For everybody with a Saltmarsh badge, and for one person who lives with you. Your back will thank you.</p>',
      type: 'Promotional',
      image: 'gym',
      hoursAgo: 140,
    },
  ])
