/*
 * Turns the arguments of one call into a request. They are split by destination first; the body
 * comes last, because its encoding depends on the finished headers. The token is read from
 * localStorage at each build, so a request built after a renewal carries the new one.
 */
import { getSiteId } from '@/helpers/core/getSiteId'
import { attachBody } from './attachBody'
import { buildHeaders } from './buildHeaders'
import { buildUrl } from './buildUrl'
import { splitArguments } from './splitArguments'
import type { ApiActionConfig } from './types'

export const buildRequest = <Args extends object>(
  {
    argConfig,
    preRequest: { urlConstructor, init },
    deed,
  }: Pick<ApiActionConfig<Args, unknown>, 'argConfig' | 'preRequest' | 'deed'>,
  args: Args,
) => {
  const { paramValues, headersArgs, bodyContent } = splitArguments(argConfig, args)
  const url = buildUrl(urlConstructor, argConfig, paramValues)
  const headers = buildHeaders(init.headers, headersArgs, localStorage.getItem('accessToken'))
  const request = { ...init, url, headers, siteId: getSiteId(), deed: deed?.(args) }
  return attachBody(request, bodyContent)
}
