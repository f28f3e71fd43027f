import { useEffect } from 'react'
import { session } from '@/helpers/tokens/session'
import { sessionEnd } from '@/helpers/tokens/sessionEnd'
import { pagePaths } from '../../config/pagePaths'
import { leftPage } from '../../helpers/leftPage'

const leave = () => {
  // Browsers show a page until the next one has something to show.
  document.body.style.display = 'none'
  window.location.replace(pagePaths.Home)
}

const followStorage = ({ key, newValue }: StorageEvent) => {
  const hasLeft = key === 'accessToken' && newValue === null
  if (!hasLeft && !session.isTakenOver()) return
  if (!hasLeft || !sessionEnd.isByItself()) return leave()
  // Its owner may come back, to this page in this window.
  leftPage.note()
  window.location.reload()
}

/** On the way back, browsers show a page as it was: it has heard of nothing that came after it. */
const followReturn = ({ persisted }: PageTransitionEvent) => {
  if (persisted && (session.isLeft() || session.isTakenOver())) leave()
}

/**
 * Whoever signs out in one window has left them all, and so has a user whose place another one has
 * taken. Otherwise this window would go on showing them, and send what is done there in the name of
 * the next one.
 */
export const useUserElsewhere = () =>
  useEffect(() => {
    window.addEventListener('storage', followStorage)
    window.addEventListener('pageshow', followReturn)
    return () => {
      window.removeEventListener('storage', followStorage)
      window.removeEventListener('pageshow', followReturn)
    }
  }, [])
