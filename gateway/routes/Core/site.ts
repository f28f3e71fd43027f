/*
 * Tells which sites there are and what services they offer, resolves a registration code to its
 * site and contract, and changes a user's active site through joinSite. A site with a
 * siteAccessRestrictionLevelId can't be had by code, and becomes active only for users who already
 * have it in siteIds.
 */
import { contracts } from '@/modules/Core/mockResponse/contracts'
import { getServices } from '@/modules/Core/mockResponse/services'
import { dataCentre, siteCodes, sites } from '@/modules/Core/mockResponse/sites'
import { joinSite } from '../../joinSite.ts'
import { reply } from '../../Reply.ts'
import { route } from '../../route.ts'

export const routes = [
  route('GET /v2/site/availableservices', {
    token: true,
    query: { siteId: String },
    answer: ({ query }) => ({ availableServices: getServices(query.siteId) }),
  }),

  route('GET /v3/public/available-sites', {
    // This compares references, so dataCentre has to be the same object that sites holds.
    answer: () => ({ sites: sites.filter(site => site !== dataCentre) }),
  }),

  route('GET /v4/registrations/codes', {
    query: { code: String },
    answer: ({ query }) => {
      // The input is trimmed and upper-cased, so " ab12 " finds AB12; the codes in siteCodes must
      // therefore be upper case.
      const site = sites.find(({ id }) => siteCodes.get(id) === query.code.trim().toUpperCase())
      const contract = contracts.find(({ id }) => id === site?.contractId)
      if (!site || !contract) return reply(404)
      if (site.siteAccessRestrictionLevelId) return reply(401)
      return {
        contract: { id: contract.id, name: contract.name },
        site: { id: site.id, name: site.name },
      }
    },
  }),

  route('POST /v4/users/activesite', {
    token: true,
    body: { siteId: String },
    answer: ({ user, body }) => {
      const site = sites.find(({ id }) => id === body.siteId)
      if (!site) return reply(400, { Message: 'There is no such site.' })
      if (site.siteAccessRestrictionLevelId && !user.siteIds.includes(site.id)) return reply(403)
      joinSite(user, site)
      return reply(202)
    },
  }),
]
