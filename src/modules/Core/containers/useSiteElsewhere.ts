/*
 * Keeps this window's site in step with others. One effect writes the site to `localStorage`,
 * which raises a `storage` event in the other windows of the same origin; the second effect
 * listens for that and reads the user context when the site named there differs. Becoming visible
 * or online also causes a read, if the last one began more than five minutes ago.
 */
import { useEffect, useState } from 'react'
import { useDispatch } from 'react-redux'
import { LOGIN_STORAGE_KEYS } from '@/helpers/constants/loginStorageKeys'
import { getSiteId } from '@/helpers/core/getSiteId'
import { storeText } from '@/helpers/persistence/storeText'
import type { AppDispatch } from '@/helpers/store/types'
import { getUserContext } from '../api/getUserContext'

const { ACTIVE_SITE } = LOGIN_STORAGE_KEYS
const longestTrust = 5 * 60_000

/** Follows the user, who may go to another site in another window or on another device. */
export const useSiteElsewhere = (contactId?: string, siteId = '') => {
  const dispatch = useDispatch<AppDispatch>()
  // Keeps the user of the first render. Whoever signs in later differs from it, so no read is made
  // at once for them.
  const [lastVisitor] = useState(contactId)

  useEffect(() => {
    if (contactId) storeText(localStorage, ACTIVE_SITE, siteId)
    else localStorage.removeItem(ACTIVE_SITE)
  }, [contactId, siteId])

  useEffect(() => {
    if (!contactId) return
    let readAt = Date.now()
    const read = async () => {
      readAt = Date.now()
      const { ok } = await dispatch(getUserContext({ siteId: getSiteId() }))
      // After a failure the last read counts as long ago, so the next return to the window or the
      // network tries again without the five minutes' wait.
      if (!ok) readAt = 0
    }
    const readAgain = () => {
      if (!document.hidden && Date.now() - readAt > longestTrust) read()
    }
    const follow = async ({ key, newValue }: StorageEvent) => {
      // A function, because the current site may change during the read and has to be compared
      // anew. A removed entry has the `newValue` null and is ignored.
      const isBehind = () => key === ACTIVE_SITE && newValue && newValue !== getSiteId()
      if (isBehind()) await read()
      // That may have been under way before the user left.
      if (isBehind()) read()
    }
    if (contactId === lastVisitor) read()
    document.addEventListener('visibilitychange', readAgain)
    window.addEventListener('online', readAgain)
    window.addEventListener('storage', follow)
    return () => {
      document.removeEventListener('visibilitychange', readAgain)
      window.removeEventListener('online', readAgain)
      window.removeEventListener('storage', follow)
    }
  }, [dispatch, contactId, lastVisitor])
}
