/*
 * Answers with the same categories of questions whatever siteId is asked for.
 */
import { categories } from '@/modules/Faq/mockResponse/categories'
import { route } from '../route.ts'

export const routes = [
  route('GET /v1/content/faq', {
    api: 'food',
    token: true,
    query: { siteId: String },
    answer: () => ({ categories }),
  }),
]
