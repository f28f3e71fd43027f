import { useDispatch, useSelector } from 'react-redux'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { defaultSR } from '../config/defaultSR'
import type { ServiceRequestDraft } from '../types/ServiceRequestDraft'

/** The request that is written on the pages below a path. What nobody has touched is as `defaults` say. */
export const useNewRequest = (path: string, defaults: Partial<ServiceRequestDraft>) => {
  const dispatch = useDispatch<AppDispatch>()
  const written = useSelector(({ ServiceRequest }: RootState) => ServiceRequest?.newRequests[path])
  const draft: ServiceRequestDraft = { ...defaultSR, ...defaults, ...written }
  const change = (changes: Partial<ServiceRequestDraft>) =>
    dispatch({ type: 'NEW_REQUEST_CHANGED', path, changes })
  return { draft, change }
}
