/*
 * Fetches the menus of a site for a day and hands them to the store as the text that came, not as
 * parsed objects. The text is still checked first: an answer in which `findMenus` finds nothing
 * does not pass as menus.
 */
import { check, pipe, string } from 'valibot'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import { readText } from '@/helpers/fetch/readText'
import { findMenus } from '../helpers/readMenus'
import { mockResponse } from '../mockResponse'
import type { MenuType } from '../types/MenuType'

interface MenusRequest {
  siteId: string
  date: string
  /** False where only the current state counts. */
  useCache?: boolean
  /**
   * Sent with the request and also passed to the store, along with site and date, to tell which
   * menus have come.
   */
  menuType?: MenuType
}

export const getMenus = createApiAction<MenusRequest, string>({
  argConfig: {
    siteId: { toQueryString: true },
    date: { toQueryString: true },
    useCache: { toQueryString: true, defaultValue: () => true },
    menuType: { toQueryString: true },
  },
  preRequest: foodOrderingApi('GET', '/v1/menu'),
  readAnswer: readText,
  answer: pipe(
    string(),
    check(text => findMenus(text) !== undefined),
  ),
  then: {
    // `menus` is the unparsed text, so whoever reads it from the store has to parse it.
    200: (menus, dispatch, { siteId, date, menuType }) =>
      dispatch({ type: 'FACILITY_MENUS_FETCHING_FINISHED', siteId, date, menuType, menus }),
    other: failWith('Error fetching products'),
  },
  mock: mockResponse.getMenus,
})
