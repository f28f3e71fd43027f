import { useEffect } from 'react'
import { useSelector } from 'react-redux'
import { useFetch } from '@/helpers/fetch/useFetch'
import type { RootState } from '@/helpers/store/types'
import { getOneServiceRequest } from '../actions/getOneServiceRequest'
import { isLocal } from '../helpers/isLocal'

/** The request of an address: at once as far as it is known, and in full when it has been read. */
export const useServiceRequest = (id: string, { emailId }: { emailId?: string } = {}) => {
  const request = useSelector(({ ServiceRequest }: RootState) =>
    [...(ServiceRequest?.serviceRequests ?? []), ServiceRequest?.currentServiceRequest].find(
      known => known?.id === id,
    ),
  )
  const listedAt = useSelector(({ ServiceRequest }: RootState) => ServiceRequest?.listedAt)
  const { onRetry, ...fetching } = useFetch(getOneServiceRequest, { id, emailId }, !isLocal({ id }))

  // The list may know of a change.
  useEffect(() => {
    if (listedAt) onRetry()
  }, [listedAt, onRetry])

  return { data: request, onRetry, ...fetching }
}
