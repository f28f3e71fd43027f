import { useEffect } from 'react'
import { settings } from '@/helpers/settings/settings'
import { usePageAddress } from './usePageAddress'

declare global {
  interface Window {
    /** The settings of the analytics script, once it is there. */
    CS_CONF?: unknown
    /** What the script is to report; it takes over what was said before it came. */
    _uxa?: [command: string, path: string][]
  }
}

const loadScript = () => {
  const { CONTENT_SQUARE_HOST: host, CONTENT_SQUARE_KEY: key } = settings
  if (!key || window.CS_CONF) return
  const script = document.createElement('script')
  script.async = true
  script.src = `${host}/uxa/${key}.js`
  document.body.append(script)
}

/** Lets the service for user-experience analytics, where there is one, follow the pages. */
export const useExperienceAnalytics = () => {
  const address = usePageAddress()
  useEffect(loadScript, [])
  useEffect(() => {
    const { pathname, hash } = new URL(address)
    window._uxa ??= []
    window._uxa.push(['trackPageview', pathname + hash.replace('#', '?__')])
  }, [address])
}
