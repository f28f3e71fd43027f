/*
 * Finds the pages for the current path among the user's services. If none fits, it fetches the
 * user context once more before the service is taken to be missing.
 */
import { useSelector } from 'react-redux'
import { useLocation } from 'wouter'
import { useFetch } from '@/helpers/fetch/useFetch'
import type { RootState } from '@/helpers/store/types'
import { getUserContext } from '../api/getUserContext'
import { Child } from '../components/Child/Child'
import { findServicePages } from '../components/Child/findServicePages'
import { useServices } from './useServices'

export const ChildContainer = () => {
  const [path] = useLocation()
  const siteId = useSelector(({ Core }: RootState) => Core.context.site?.id)
  const services = useServices()
  // A list that has not arrived yet does not count as missing, so the extra fetch waits for it.
  const isMissing = services.data !== undefined && !findServicePages(path, services.data)
  // The site may have got the service since the last visit, or the user another site.
  const { isAnswered, ...check } = useFetch(getUserContext, { siteId }, isMissing)
  // Until the check is answered, its loading or failure state is shown in place of the services;
  // afterwards the list is passed on as it is, even if the service is still not in it.
  return <Child services={isMissing && !isAnswered ? { ...check, data: undefined } : services} />
}
