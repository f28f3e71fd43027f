import { md5 } from '@/helpers/encoding/md5'
import type { ApiRequest } from './types'

/** Tells reads apart, also those of different users and languages: both stand in the headers. */
export const getRequestKey = ({ url, headers }: Pick<ApiRequest, 'url' | 'headers'>) => {
  const lines = Array.from(headers, ([name, value]) => `${name}:${value}/`)
  return md5(`${url}/headers/${lines.join('')}`)
}
