/*
 * Supplies two sample news for a camp. Neither names a link or a linked entity, so `createNews`
 * fills these with empty strings. The second one, at index 1, gets its dates in the American form.
 */
import { createNews } from './createNews'

export const createCampNews = () =>
  createNews([
    {
      id: 'film-night',
      title: 'Open-air film on Saturday',
      details:
        '<p>On the oval, when it is dark enough. You choose the film: the list hangs in the mess hall until Thursday. Bring a blanket, it cools down fast.</p>',
      type: 'Featured',
      image: 'camp',
      hoursAgo: 15,
    },
    {
      id: 'band-wanted',
      title: 'Guitars, keyboards and a drum kit in block 4',
      details:
        '<p>The music room is open from 17:00 to 21:00. The key is at the office. Whoever breaks a string puts a new one on; they lie in the drawer.</p>',
      type: 'Community',
      image: 'concert',
      hoursAgo: 90,
    },
  ])
