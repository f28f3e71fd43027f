import { useEffect } from 'react'

/** Another page begins at its top. On the way back the browser finds the old place by itself. */
export const useStartAtTop = () => {
  useEffect(() => {
    let { pathname } = window.location
    const start = () => {
      if (window.location.pathname !== pathname) window.scrollTo(0, 0)
      pathname = window.location.pathname
    }
    window.addEventListener('pushState', start)
    window.addEventListener('replaceState', start)
    return () => {
      window.removeEventListener('pushState', start)
      window.removeEventListener('replaceState', start)
    }
  }, [])
}
