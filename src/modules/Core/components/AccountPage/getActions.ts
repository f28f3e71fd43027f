import { ButtonLook } from '@/components/atoms/Button/Button'
import type { BottomBarAction } from '@/components/organisms/ActionsBar/types'
import { getMailLink } from '@/helpers/links/getMailLink'
import { openExternalUrl } from '@/helpers/links/openExternalUrl'
import { appHistory } from '@/helpers/navigation/appHistory'
import { pagePaths } from '../../config/pagePaths'
import type { AccountPageLabel, AccountPageProps } from './AccountPageProps'

export const getActions = (
  { user, supportCTA, isLeaving, leave }: AccountPageProps,
  label: AccountPageLabel,
): BottomBarAction[] => {
  const actions: BottomBarAction[] = [
    { label: label('logout', { textTransform: 'capitalize' }), loading: isLeaving, action: leave },
  ]
  if (user.isGuest) {
    actions.push({
      label: label('Ref: Register or login'),
      look: ButtonLook.SECONDARY,
      action: () => appHistory.push(pagePaths.GuestRegistration, { from: appHistory.location }),
    })
  }
  if (supportCTA.display) {
    actions.push({
      label: label('Ref: Support'),
      action: () => openExternalUrl(getMailLink(supportCTA.contact)),
    })
  }
  return actions
}
