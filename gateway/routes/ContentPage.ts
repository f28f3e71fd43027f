/*
 * Serves one content page by its id, or a 404 where there is none.
 */
import { contentPages } from '@/modules/ContentPage/mockResponse/contentPages'
import { reply } from '../Reply.ts'
import { route } from '../route.ts'

export const routes = [
  route('GET /v2/site/contentpage', {
    token: true,
    query: { id: String },
    answer: ({ query }) => contentPages.find(({ id }) => id === query.id) ?? reply(404),
  }),
]
