/*
 * Finds the event that the address names, in the store and through a fetch, and sorts what can go
 * wrong into a denied permission or an event that isn't found.
 */
import { useSelector } from 'react-redux'
import { object, picklist, safeParse } from 'valibot'
import { useParams } from 'wouter'
import { PERMISSION_ERRORS } from '@/helpers/errors/permissionErrors'
import { useFetch } from '@/helpers/fetch/useFetch'
import { decodePart } from '@/helpers/navigation/decodePart'
import { findById } from '@/helpers/records/findById'
import type { RootState } from '@/helpers/store/types'
import { getOne } from '../actions/getOne'

/**
 * Other error codes don't match, so they never show up as a denied permission.
 */
const Denial = object({ error: object({ code: picklist(Object.values(PERMISSION_ERRORS)) }) })

/** The event of the address: at once as far as it is known, and in full when it has been read. */
export const useGETEvent = () => {
  const id = decodePart(useParams().id ?? '')
  const siteId = useSelector(({ Core }: RootState) => Core.context.site?.id)
  const event = useSelector(({ Events }: RootState) => findById(Events?.data ?? {}, id))
  const { isAbsent, refusal, ...fetching } = useFetch(getOne, { id })
  const denial = safeParse(Denial, refusal?.body)
  const sites = event?.sites ?? []
  // A refusal with status 400 counts as not found, just like an absent event; other refusals stay
  // out of notFound.
  return {
    eventDetails: { data: event, ...fetching },
    onDifferentSite: sites.length > 0 && !sites.some(site => site.id === siteId),
    permissionDenied: denial.success ? denial.output.error.code : undefined,
    notFound: isAbsent || refusal?.status === 400,
  }
}
