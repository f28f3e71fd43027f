/*
 * Fetches the request templates for a type of asset at a site, and hands them to the store.
 */
import type { InferOutput } from 'valibot'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import { TemplatesAnswer } from '../types/RequestTemplate'

interface Wanted {
  siteId: string
  assetTypeId: string
}

export const getTemplates = createApiAction<Wanted, InferOutput<typeof TemplatesAnswer>>({
  argConfig: { siteId: { toQueryString: true }, assetTypeId: { toQueryString: true } },
  preRequest: mainApi('GET', '/v2/servicerequest/templates'),
  answer: TemplatesAnswer,
  then: {
    // The action names the asset type but not the site, so the store cannot tell from it which
    // site the templates belong to.
    200: (templates, dispatch, { assetTypeId }) =>
      dispatch({ type: 'TEMPLATES_RETRIEVED', templates, assetTypeId }),
    other: failWith('Error fetching templates'),
  },
  mock: mockResponse.getTemplates,
})
