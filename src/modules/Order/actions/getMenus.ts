import { custom } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import { readOnce } from '@/helpers/fetch/readOnce'
import { mockResponse } from '../mockResponse'
import type { MenuType } from '../types/MenuType'
import { OrderMenu } from '../types/OrderMenu'

interface MenusRequest {
  siteId: string
  date: string
  /** False where only the current state counts. */
  useCache?: boolean
  menuType?: MenuType
}

export const getMenus = createApiAction<MenusRequest, OrderMenu[]>({
  argConfig: {
    siteId: { toQueryString: true },
    date: { toQueryString: true },
    useCache: { toQueryString: true, defaultValue: () => true },
    menuType: { toQueryString: true },
  },
  preRequest: foodOrderingApi('GET', '/v1/menu'),
  readAnswer: readOnce(listOf(OrderMenu)),
  answer: custom<OrderMenu[]>(Array.isArray),
  then: {
    200: (menus, dispatch, { siteId, date, menuType }) =>
      dispatch({ type: 'FACILITY_MENUS_FETCHING_FINISHED', siteId, date, menuType, menus }),
    other: failWith('Error fetching products'),
  },
  mock: mockResponse.getMenus,
})
