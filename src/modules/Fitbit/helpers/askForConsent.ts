import pkceChallenge from 'pkce-challenge'
import { device } from '@/helpers/device/device'
import { encodePairs } from '@/helpers/fetch/encodePairs'
import { openExternalUrl } from '@/helpers/links/openExternalUrl'
import { codeVerifierKey, FITBIT_AUTH_BASE_URL, FITBIT_CLIENT_ID, FITBIT_SCOPE } from '../config'
import { heldItem } from './heldItem'

/** Leads to the page on which the user agrees to the link. It comes back with a code. */
export const askForConsent = async () => {
  const { code_verifier, code_challenge } = await pkceChallenge(50)
  heldItem.keep(codeVerifierKey, code_verifier)
  const query = encodePairs([
    ['client_id', FITBIT_CLIENT_ID],
    ['response_type', 'code'],
    ['code_challenge', code_challenge],
    ['code_challenge_method', 'S256'],
    ['scope', FITBIT_SCOPE],
  ])
  const address = `${FITBIT_AUTH_BASE_URL}/oauth2/authorize?${query}`
  // On a phone it is a link to the app that brings the code, and only the system follows those.
  await (device.isNative ? openExternalUrl(address) : device.openInAppBrowser(address))
}
