/*
 * Builds the secondary button that leads to the page for service requests. The caller decides
 * whether to show it, and must have a path by then.
 */
import { ButtonLook } from '@/components/atoms/Button/Button'
import type { BottomBarAction } from '@/components/organisms/ActionsBar/types'
import type { Label, TextKey } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'

/** For those who want something mended, which is no feedback. */
export const getRequestAction = (
  requestPath: string,
  label: Label<TextKey<'Feedback'>>,
): BottomBarAction => ({
  hint: label('Ref: Hint'),
  label: label('Ref: Log Request'),
  look: ButtonLook.SECONDARY,
  action: () => appHistory.push(requestPath),
})
