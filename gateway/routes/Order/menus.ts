/*
 * Serves the menus of a site and day, along with allergens, discount tiers and the codes that lead
 * to a restaurant or a site. Only the menus and the two mapping routes depend on the query; the
 * others answer the same for every site, and choosing a discount tier stores nothing.
 */
import { campus, dataCentre, hospital } from '@/modules/Core/mockResponse/sites'
import { facilityIds } from '@/modules/Facilities/mockResponse/facilityIds'
import { allergens } from '@/modules/Order/mockResponse/allergenNames'
import { discountTiers } from '@/modules/Order/mockResponse/places'
import { getMenus } from '../../kitchen/getMenus.ts'
import { reply } from '../../Reply.ts'
import { route } from '../../route.ts'

/** The codes of tables and shelves: the restaurant of each outlet, and the site of each location. */
const outlets = new Map([
  ['7', facilityIds.ponton],
  ['8', facilityIds.verriere],
])
const locations = new Map([
  ['3', campus.id],
  ['5', hospital.id],
  ['9', dataCentre.id],
])

export const routes = [
  route('GET /v1/menu', {
    api: 'food',
    token: true,
    query: { siteId: String, date: String, useCache: String, 'menuType?': String },
    answer: ({ world, query, url }) => {
      // The last argument turns a picture's name into an address, because the origin is known only
      // from the request.
      const menus = getMenus(
        world,
        query.siteId,
        query.date,
        name => `${url.origin}/pictures/${name}.svg`,
      )
      // Type 1 asks for menus that can be ordered, 2 for those that can't; anything else, or no
      // type, gives undefined.
      const isOrderable = { 1: true, 2: false }[query.menuType ?? '']
      // With undefined, each menu is compared with itself and stays. With type 2 the left side is
      // false, so a menu with isOrderable true drops out. It has to be ?? here, as || would treat
      // that false like undefined and keep every menu.
      return menus.filter(menu => (isOrderable ?? menu.isOrderable) === menu.isOrderable)
    },
  }),

  route('GET /v1/menu/allergens', {
    api: 'food',
    token: true,
    query: { siteId: String },
    answer: () => allergens,
  }),

  route('GET /v1/menu/download', {
    api: 'food',
    token: true,
    query: { siteId: String, menuId: String },
    answer: ({ url }) => ({ url: `${url.origin}/pictures/campus.jpg` }),
  }),

  route('GET /v1/menu/can-order', {
    api: 'food',
    token: true,
    query: { siteId: String, menuId: String, facilityId: String, orderPickupDate: String },
    answer: () => ({ isOrderingPossible: true, forbidenReasons: [] }),
  }),

  route('GET /v1/user/discountTier/status', {
    api: 'food',
    token: true,
    query: { siteId: String },
    answer: () => ({ mustSetPricingTier: false }),
  }),

  route('GET /v1/user/discountTiers', {
    api: 'food',
    token: true,
    query: { siteId: String },
    answer: () => ({ pricingTiers: discountTiers }),
  }),

  route('POST /v1/user/discountTier', {
    api: 'food',
    token: true,
    query: { siteId: String, discountTierId: String },
    answer: () => ({}),
  }),

  route('GET /v1/locations/mapping/facility', {
    api: 'food',
    token: true,
    query: { siteId: String, outletId: String },
    answer: ({ query }) => {
      // The codes are text and must match exactly: "7" finds a restaurant, "07" gets 404.
      const facilityId = outlets.get(query.outletId)
      return facilityId ? { facilityId } : reply(404)
    },
  }),

  route('GET /v1/locations/mapping/site', {
    api: 'food',
    token: true,
    query: { locationId: String },
    answer: ({ query }) => {
      const siteId = locations.get(query.locationId)
      return siteId ? { siteId } : reply(404)
    },
  }),
]
