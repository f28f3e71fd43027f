/*
 * Serves the news of a site as a list, and a single item with its details. Each site has a
 * function that creates its news, which runs again for every call, so nothing is kept between
 * calls.
 */
import { createCampNews } from '@/modules/Content/mockResponse/campNews'
import { createCampusNews } from '@/modules/Content/mockResponse/campusNews'
import { toNewsDetails } from '@/modules/Content/mockResponse/createNews'
import { createHospitalNews } from '@/modules/Content/mockResponse/hospitalNews'
import { camp, campus, hospital } from '@/modules/Core/mockResponse/sites'
import { dateForms } from '../dateForms.ts'
import { reply } from '../Reply.ts'
import { route } from '../route.ts'
import { storedPictures } from '../storedPictures.ts'

const { day } = dateForms

const news = new Map([
  [campus.id, createCampusNews],
  [hospital.id, createHospitalNews],
  [camp.id, createCampNews],
])

export const routes = [
  route('GET /v2/content/homepage', {
    token: true,
    query: { siteId: String, startDate: day, endDate: day, languageCode: String },
    // A site without news gets an empty list, not an error.
    answer: ({ query }) => ({ contents: news.get(query.siteId)?.() ?? [] }),
  }),

  route('GET /v2/content', {
    token: true,
    query: { id: String, siteId: String },
    answer: ({ query }) => {
      // The item is looked for by its id among the news of all sites, so ids have to differ
      // between them; otherwise the first one wins.
      const item = [...news.values()].flatMap(create => create()).find(({ id }) => id === query.id)
      if (!item) return reply(404)
      return toNewsDetails(
        item,
        storedPictures.filter(({ id }) => item.images.includes(id)),
      )
    },
  }),
]
