import { md5 } from '@/helpers/encoding/md5'
import type { ApiRequest } from './types'

type Identity = Pick<ApiRequest, 'url' | 'headers' | 'siteId'>

/** Tells reads apart, also those of different users, languages and sites. */
export const getRequestKey = ({ url, headers, siteId = '' }: Identity) => {
  const lines = Array.from(headers, ([name, value]) => `${name}:${value}/`)
  return md5(`${siteId}${url}/headers/${lines.join('')}`)
}
