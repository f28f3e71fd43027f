import { useCallback, useEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { useLocation } from 'wouter'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { isLoggedIn } from '@/helpers/tokens/isLoggedIn'
import { getUserContext } from '../api/getUserContext'
import { needsSite } from '../components/PrivateRoute/nextStep'

/**
 * Asks who has signed in, where that is not known: without it, everybody would seem to have no
 * contract and no site. A change of the site that broke off leaves the site unknown.
 */
export const useKnownUser = () => {
  const dispatch = useDispatch<AppDispatch>()
  const [path] = useLocation()
  const isKnown = useSelector(
    ({ Core: { access, context, user } }: RootState) =>
      user.contactId !== undefined &&
      Boolean(context.site || access.shouldSelectSiteContext || !needsSite(path)),
  )
  const [hasFailed, setHasFailed] = useState(false)
  const isMissing = !isKnown && isLoggedIn()

  const load = useCallback(async () => {
    setHasFailed(false)
    const { ok } = await dispatch(getUserContext())
    setHasFailed(!ok)
  }, [dispatch])

  useEffect(() => {
    if (isMissing) load()
  }, [isMissing, load])

  return { isMissing, hasFailed: isMissing && hasFailed, onRetry: load }
}
