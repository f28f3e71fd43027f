/*
 * Builds the buttons of the account page from the user's state: logging out comes first for
 * everybody, guests can also register, and support follows if the configuration displays it.
 */
import { ButtonLook } from '@/components/atoms/Button/Button'
import type { BottomBarAction } from '@/components/organisms/ActionsBar/types'
import { capitalize } from '@/helpers/languages/capitalize'
import { getMailLink } from '@/helpers/links/getMailLink'
import { openExternalUrl } from '@/helpers/links/openExternalUrl'
import { openGuestRegistration } from '../../helpers/openGuestRegistration'
import type { AccountPageLabel, AccountPageProps } from './AccountPageProps'

export const getActions = (
  { user, supportCTA, isLeaving, leave }: AccountPageProps,
  label: AccountPageLabel,
): BottomBarAction[] => {
  const actions: BottomBarAction[] = [
    { label: label('logout', capitalize), loading: isLeaving, action: leave },
  ]
  if (user.isGuest) {
    actions.push({
      label: label('Ref: Register or login'),
      look: ButtonLook.SECONDARY,
      action: openGuestRegistration,
    })
  }
  if (supportCTA.display) {
    actions.push({
      label: label('Ref: Support'),
      // The mail link is made on the press, not while the buttons are built.
      action: () => openExternalUrl(getMailLink(supportCTA.contact)),
    })
  }
  return actions
}
