/**
 * Builds two sample notices whose dates are counted back from the moment of the call, one by 2
 * hours and the other by 26, so one is younger and one older than a day. An hour is 3,600,000
 * milliseconds.
 */
const hoursAgo = (hours: number) => new Date(Date.now() - hours * 3_600_000).toISOString()

/** Made anew each time, so that they are always fresh. */
export const createNotifications = () => [
  {
    id: 'lift-b',
    title: 'Lift B is out of order',
    message: 'The technician is on the way. Until then please use the lifts in building A or C.',
    notificationDate: hoursAgo(2),
    serviceId: '',
    contentId: '',
    eventId: '',
    surveyId: '',
    surveyUrl: '',
  },
  {
    id: 'summer-terrace',
    title: 'The terrace is open again',
    message: 'New tables, more shade, and a grill every Thursday. See what is planned for June.',
    notificationDate: hoursAgo(26),
    serviceId: 'Content',
    contentId: 'summer-terrace',
    eventId: '',
    surveyId: '',
    surveyUrl: '',
  },
]
