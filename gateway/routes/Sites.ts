/*
 * Lists those of the sample sites whose ids are among the user's `siteIds`.
 */
import { sites } from '@/modules/Core/mockResponse/sites'
import { route } from '../route.ts'

export const routes = [
  route('GET /v4/sites/available-sites', {
    token: true,
    answer: ({ user }) => ({ sites: sites.filter(({ id }) => user.siteIds.includes(id)) }),
  }),
]
