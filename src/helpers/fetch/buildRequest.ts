import { attachBody } from './attachBody'
import { buildHeaders } from './buildHeaders'
import { buildUrl } from './buildUrl'
import { splitArguments } from './splitArguments'
import type { ApiActionConfig } from './types'

export const buildRequest = <Args extends object, Data>(
  { argConfig, preRequest: { urlConstructor, init } }: ApiActionConfig<Args, Data>,
  args: Args,
) => {
  const { paramValues, headersArgs, bodyContent, ...rest } = splitArguments(argConfig, args)
  const url = buildUrl(urlConstructor, argConfig, paramValues)
  const headers = buildHeaders(init.headers, headersArgs, localStorage.getItem('accessToken'))
  return { request: attachBody({ ...init, url, headers }, bodyContent), ...rest }
}
