/*
 * A back button for the title bar that goes one step back in `appHistory`, or to `homePath` if
 * nothing comes before. The choice is made at the click, so it fits the history of that moment.
 * `replace` leaves no entry for the page that was left.
 */
import { ChevronLeftWithDotIcon } from '@/components/atoms/Icons/ChevronLeftWithDotIcon'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import { appHistory } from '@/helpers/navigation/appHistory'
import { getHistoryEntry } from '@/helpers/navigation/historyEntry'
import { homePath } from '@/helpers/navigation/homePath'
import styles from './TitleBar.module.css'

// A page that a link from outside has opened has nothing of the app behind it.
const goBack = () =>
  getHistoryEntry().before.length > 0 ? appHistory.goBack() : appHistory.replace(homePath)

export const BackButton = withModuleLang()(({ label }: LangProps) => (
  <button
    type="button"
    id="BackButton"
    className={styles.back}
    aria-label={label('previous')}
    onClick={goBack}
  >
    <ChevronLeftWithDotIcon />
  </button>
))
