import { onDemandNavBar } from '@/components/organisms/NavigationBar/onDemandNavBar'
import { getBrandName } from '@/helpers/brand/getBrandName'
import { LOGIN_STORAGE_KEYS } from '@/helpers/constants/loginStorageKeys'
import { findDevice } from '@/helpers/device/device'
import { getLanguageCode } from '@/helpers/languages/getLanguageCode'
import { loadFirstTexts, loadTexts } from '@/helpers/languages/texts'
import { moduleManager } from '@/helpers/modules/moduleManager'
import { moduleTables } from '@/helpers/modules/moduleTables'
import { awaitOwnState } from '@/helpers/persistence/awaitOwnState'
import { getOwnKey } from '@/helpers/persistence/getOwnKey'
import { noteKeptSlice } from '@/helpers/persistence/keepSlice'
import { keptSlices } from '@/helpers/persistence/keptSlices'
import { readEntries } from '@/helpers/persistence/readLocalState'
import { rescue } from '@/helpers/rescue/rescue'
import { sharedFields } from '@/helpers/store/sharedFields'
import { configureStore, store } from '@/helpers/store/store'
import { telemetry } from '@/helpers/telemetry/telemetry'
import { replaceTheme } from '@/helpers/theme/replaceTheme'
import { withTimeLimit } from '@/helpers/timers/withTimeLimit'
import { hasSession } from '@/helpers/tokens/hasSession'
import { guessLanguage } from '@/modules/Core/actions/guessLanguage'
import { setUsername } from '@/modules/Core/actions/setUsername'
import { coreCacheVersion, sharedCacheVersion } from '@/modules/Core/config'
import type { CoreState } from '@/modules/Core/types/CoreState'
import { keptFields } from '@/modules/Core/types/keptFields'
import { goToFirstPage } from './goToFirstPage'
import { readKeptState } from './readKeptState'
import { render } from './render'

const secondsToWait = 3

/**
 * The way back from a payment or a sign-in may lead into the in-app browser of an iPhone. That tells
 * which page it has when this one has loaded: until then, the address must stay as it was opened.
 */
const untilLoaded = () =>
  new Promise<void>(resolve => {
    if (document.readyState === 'complete') resolve()
    // WebKit counts a page as loaded only after this event.
    else window.addEventListener('load', () => setTimeout(resolve), { once: true })
  })

const prepare = (...work: unknown[]) =>
  Promise.all(work.map(part => withTimeLimit(secondsToWait, Promise.resolve(part))))

/** What the last visit showed, until the back end says otherwise. */
const restoreLook = async (core?: CoreState) => {
  replaceTheme(core?.context.theme?.settings)
  if (core) await moduleManager.setupFromServices(core.services.list)
}

/**
 * From here on, the device keeps what changes in the slices that are there from the start. What
 * they begin with is left alone: something better may be kept that could not be read in time.
 */
const followFirstSlices = (hasAnswered = false) => {
  keptSlices.describe('Core', keptFields, { version: coreCacheVersion })
  keptSlices.describe('Shared', sharedFields, { version: sharedCacheVersion, isShared: true })
  const state = store.getState()
  noteKeptSlice('Core', state.Core, state)
  noteKeptSlice('Shared', state.Shared, state)
  if (!hasAnswered)
    awaitOwnState('Shared', state.Shared, readEntries('Shared', getOwnKey('Shared')))
}

/** The back end doesn't tell the user name, and without one nothing is kept on the device. */
const recallUsername = (lastUser?: string | null) => {
  if (store.getState().Core.user.username) return
  const name = lastUser ?? localStorage.getItem(LOGIN_STORAGE_KEYS.USER_EMAIL)
  if (name) store.dispatch(setUsername(name))
}

/**
 * From an empty page to the first one. What the last visit left is enough for somebody who has
 * signed in; nothing that fails or takes long keeps the app from showing.
 */
export const start = async () => {
  const failure = rescue.getReason()
  if (failure !== null) {
    const exception = new Error(`The app started anew. ${failure || 'The files were broken.'}`)
    telemetry.trackException({ exception })
  }
  if (!hasSession()) await untilLoaded()
  // The storage answers while the page is busy with loading.
  const reading = withTimeLimit(secondsToWait, readKeptState())
  const firstPage = prepare(
    goToFirstPage()?.load(),
    hasSession() && onDemandNavBar.load(),
    hasSession() && moduleTables.loadConfigs(),
  )
  // Without it, a shell keeps its splash screen, and the app hears of no link and no back button.
  const phone = findDevice()
  const kept = await reading
  configureStore(kept?.state)
  if (hasSession()) recallUsername(kept?.core?.userId)
  // Also with a session: the browser may have cleared what was chosen.
  store.dispatch(guessLanguage())
  followFirstSlices(kept?.hasAnswered)
  document.title = getBrandName() ?? document.title

  await Promise.all([
    firstPage,
    phone,
    prepare(
      restoreLook(kept?.core?.data),
      hasSession() ? loadTexts(getLanguageCode()) : loadFirstTexts(getLanguageCode()),
    ),
  ])
  return render(kept?.errors ?? [])
}
