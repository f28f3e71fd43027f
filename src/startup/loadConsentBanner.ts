import { settings } from '@/helpers/settings/settings'

declare global {
  interface Window {
    /** The banner's script calls it whenever somebody has decided. */
    OptanonWrapper?: () => void
    /** The script, once it is there. */
    Optanon?: { ToggleInfoDisplay: () => void }
  }
}

/** Asks visitors about cookies, where the client has set that up. */
export const loadConsentBanner = () => {
  if (!settings.ONE_TRUST_DOMAIN_SCRIPT) return
  window.OptanonWrapper = () => {}
  const script = document.createElement('script')
  script.src = settings.ONE_TRUST_SCRIPT
  script.dataset.domainScript = settings.ONE_TRUST_DOMAIN_SCRIPT
  document.head.append(script)
}
