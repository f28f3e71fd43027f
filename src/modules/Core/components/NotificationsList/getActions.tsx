import { ArrowRightIcon } from '@/components/atoms/Icons/ArrowRightIcon'
import { CloseIcon } from '@/components/atoms/Icons/CloseIcon'
import type { HighlightedAction } from '@/components/organisms/CardTile/CardTileAction'
import { capitalize } from '@/helpers/languages/capitalize'
import type { Label } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import type { LinkedNotification } from '../../types/InAppNotification'

export interface ListedNotification extends LinkedNotification {
  /** Where the item is shown that it is about. */
  linkedPath?: string
  surveyPath?: string
}

/** What one can do with a notification. What has been opened from here is done with. */
export const getActions = (
  { linkedPath, surveyPath, surveyUrl }: ListedNotification,
  onClose: () => void,
  label: Label,
) => {
  const seeMore = <ArrowRightIcon title={label('see more', capitalize)} />
  const close = <CloseIcon title={label('close', capitalize)} />

  const actions: HighlightedAction[] = []
  if (linkedPath) actions.push({ element: seeMore, linkPath: linkedPath, action: onClose })
  if (surveyPath) {
    const openSurvey = () => appHistory.push(surveyPath, { surveyUrl })
    actions.push({ element: seeMore, action: openSurvey })
  }
  return [...actions, { element: close, action: onClose }]
}
