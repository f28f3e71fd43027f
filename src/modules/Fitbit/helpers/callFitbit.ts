import { type GenericSchema, parse } from 'valibot'
import { fetchInTime } from '@/helpers/fetch/fetchInTime'
import { forThisUser } from '@/helpers/tokens/forThisUser'
import { FITBIT_BASE_URL } from '../config'
import { FitbitRefusal } from './FitbitRefusal'

interface FitbitCall {
  method: 'GET' | 'POST'
  /** With its query. */
  path: string
  headers: Record<string, string>
  fields?: Record<string, string>
}

/** A service of others: no header, key or cache of ours has a place there. */
export const callFitbit = async <Answer>(
  { method, path, headers, fields }: FitbitCall,
  answer: GenericSchema<unknown, Answer>,
) => {
  // The account of a user who has left must not become that of the next one.
  const response = await forThisUser(
    fetchInTime({
      url: FITBIT_BASE_URL + path,
      method,
      headers: new Headers(headers),
      body: fields && `${new URLSearchParams(fields)}`,
    }),
  )
  if (!response.ok) throw new FitbitRefusal(response.status)
  return parse(answer, await response.json())
}
