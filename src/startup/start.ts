import { onDemandNavBar } from '@/components/organisms/NavigationBar/onDemandNavBar'
import { getBrandName } from '@/helpers/brand/getBrandName'
import { findDevice } from '@/helpers/device/device'
import { getLanguageCode } from '@/helpers/languages/getLanguageCode'
import { loadFirstTexts, loadTexts } from '@/helpers/languages/texts'
import { moduleManager } from '@/helpers/modules/moduleManager'
import { moduleTables } from '@/helpers/modules/moduleTables'
import { rescue } from '@/helpers/rescue/rescue'
import { configureStore, store } from '@/helpers/store/store'
import { telemetry } from '@/helpers/telemetry/telemetry'
import { replaceTheme } from '@/helpers/theme/replaceTheme'
import { withTimeLimit } from '@/helpers/timers/withTimeLimit'
import { hasSession } from '@/helpers/tokens/hasSession'
import { guessLanguage } from '@/modules/Core/actions/guessLanguage'
import type { CoreState } from '@/modules/Core/types/CoreState'
import { followFirstSlices } from './followFirstSlices'
import { goToFirstPage } from './goToFirstPage'
import { readKeptState } from './readKeptState'
import { recallUsername } from './recallUsername'
import { render } from './render'

const secondsToWait = 3

const prepare = (...work: unknown[]) =>
  Promise.all(work.map(part => withTimeLimit(secondsToWait, Promise.resolve(part))))

/** What the last visit showed, until the back end says otherwise. */
const restoreLook = async (core?: CoreState) => {
  replaceTheme(core?.context.theme?.settings)
  if (core) await moduleManager.setupFromServices(core.services.list)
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
  // The storage answers while the page is busy with loading.
  const reading = withTimeLimit(secondsToWait, readKeptState())
  const firstPage = prepare(
    goToFirstPage()?.load(),
    findDevice(),
    hasSession() && onDemandNavBar.load(),
    hasSession() && moduleTables.loadConfigs(),
  )
  const kept = await reading
  configureStore(kept?.state)
  if (hasSession()) recallUsername(kept?.core?.userId)
  // Also with a session: the browser may have cleared what was chosen.
  store.dispatch(guessLanguage())
  followFirstSlices(kept?.hasAnswered)
  document.title = getBrandName() ?? document.title

  await Promise.all([
    firstPage,
    prepare(
      restoreLook(kept?.core?.data),
      hasSession() ? loadTexts(getLanguageCode()) : loadFirstTexts(getLanguageCode()),
    ),
  ])
  return render(kept?.errors ?? [])
}
