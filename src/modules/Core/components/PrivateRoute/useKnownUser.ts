import { useCallback, useEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { isLoggedIn } from '@/helpers/tokens/isLoggedIn'
import { getUserContext } from '../../api/getUserContext'

/**
 * Asks who has signed in, where that is not known: without it, everybody would seem to have no
 * contract and no site.
 */
export const useKnownUser = () => {
  const dispatch = useDispatch<AppDispatch>()
  const isKnown = useSelector(({ Core }: RootState) => Core.user.contactId !== undefined)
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

  return { isMissing, hasFailed, load }
}
