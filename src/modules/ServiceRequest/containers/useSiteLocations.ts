/*
 * Provides the places of the current site from the store and has them recalled and fetched while
 * there are none. Both steps hang on isMissing, and what they bring is read back through
 * selectLocations rather than from the fetch itself.
 */
import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import { useSiteId } from '@/helpers/core/useSiteId'
import { useFetch } from '@/helpers/fetch/useFetch'
import { readSetupOption } from '@/helpers/modules/readSetupOption'
import type { SetupOptions } from '@/helpers/modules/withSetupOptions'
import type { AppDispatch } from '@/helpers/store/types'
import { getAllLocations } from '../actions/getAllLocations'
import { recallLocations } from '../actions/keptLocations'
import { selectLocations } from '../helpers/selectLocations'
import type { RequestLocation } from '../types/RequestLocation'

/** Has all places of the site there before somebody looks for one: once a visit. */
export const useSiteLocations = (setupOptions: SetupOptions): Fetched<RequestLocation[]> => {
  const siteId = useSiteId()
  const locations = useSelector(selectLocations)
  const isSearchedOnly = readSetupOption('disableLocationsTree', setupOptions).isActive
  // A site that really has no places stays missing even after the answer, so isAnswered has to
  // decide below.
  const isMissing = siteId !== '' && !isSearchedOnly && locations.length === 0
  const dispatch = useDispatch<AppDispatch>()
  useEffect(() => {
    if (isMissing) dispatch(recallLocations(siteId))
  }, [dispatch, isMissing, siteId])
  const { isAnswered, ...fetched } = useFetch(getAllLocations, { siteId }, isMissing)
  // Undefined stands for "still waiting"; after an answer an empty list is a result.
  return { ...fetched, data: isMissing && !isAnswered ? undefined : locations }
}
