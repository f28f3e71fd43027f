import { useSelector } from 'react-redux'
import { useLocation } from 'wouter'
import { useFetch } from '@/helpers/fetch/useFetch'
import type { RootState } from '@/helpers/store/types'
import { hasSession } from '@/helpers/tokens/hasSession'
import { getUserContext } from '../api/getUserContext'
import { needsSite } from '../components/PrivateRoute/nextStep'
import { useLogout } from './useLogout'

/**
 * Asks who has signed in, where that is not known: without it, everybody would seem to have no
 * contract and no site. A change of the site that broke off leaves the site unknown.
 */
export const useKnownUser = () => {
  const [path] = useLocation()
  const isKnown = useSelector(
    ({ Core: { access, context, user } }: RootState) =>
      user.contactId !== undefined &&
      Boolean(context.site || access.shouldSelectSiteContext || !needsSite(path)),
  )
  const isMissing = !isKnown && hasSession()
  const { hasFailed, onRetry } = useFetch(getUserContext, {}, isMissing)
  const { leave: onLogout } = useLogout()
  return { isMissing, hasFailed, onRetry, onLogout }
}
