import { object, string } from 'valibot'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import { mockResponse } from '../mockResponse'

/** Finds the address of the printed menu. */
export const downloadMenu = createApiAction<{ siteId: string; menuId: number }, { url: string }>({
  argConfig: { siteId: { toQueryString: true }, menuId: { toQueryString: true } },
  preRequest: foodOrderingApi('GET', '/v1/menu/download'),
  answer: object({ url: string() }),
  then: { 200: () => {}, other: failWith('Error fetching menu download url') },
  mock: mockResponse.getMenuDownloadUrl,
})
