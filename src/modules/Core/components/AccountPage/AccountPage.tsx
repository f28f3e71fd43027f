import { ButtonLook } from '@/components/atoms/Button/Button'
import { Card } from '@/components/atoms/Card/Card'
import { Hint } from '@/components/atoms/Hint/Hint'
import { LoginIllustration } from '@/components/atoms/Illustrations/LoginIllustration'
import { TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import {
  type BottomBarAction,
  BottomBarPosition,
  BottomBarType,
} from '@/components/organisms/ActionsBar/types'
import { List } from '@/components/organisms/List/List'
import { Layout } from '@/components/templates/Layout/Layout'
import { TitledPage } from '@/components/templates/TitledPage/TitledPage'
import type { LangProps } from '@/helpers/languages/types'
import { getMailLink } from '@/helpers/links/getMailLink'
import { openExternalUrl } from '@/helpers/links/openExternalUrl'
import { appHistory } from '@/helpers/navigation/appHistory'
import { pagePaths } from '../../config/pagePaths'
import { withLang } from '../../context/withLang'
import type { AccountPageLabel, AccountPageProps } from './AccountPageProps'
import { getAppInformation } from './getAppInformation'
import { getInformationRows } from './getInformationRows'
import { getSettingsRows } from './getSettingsRows'

const heading = { tag: TitleTag.H2, size: TitleSize.HEADLINEXS }

const getActions = (
  { user, supportCTA, logout }: AccountPageProps,
  label: AccountPageLabel,
): BottomBarAction[] => {
  const actions: BottomBarAction[] = [
    { label: label('logout', { textTransform: 'capitalize' }), action: logout },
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

const View = ({
  label,
  ...account
}: AccountPageProps & LangProps<'Core', 'AccountPage' | 'AccountPasswordChangeFailure'>) => (
  <TitledPage title={label('Ref: Page title')} hasBackLink={false} hideAccountLink>
    <Layout
      sideImage={<LoginIllustration />}
      bottomBar={{
        type: BottomBarType.ACTIONS_BAR,
        position: BottomBarPosition.STATIC,
        actions: getActions(account, label),
      }}
    >
      <Card className="mb-L" overTitle={{ ...heading, children: label('Ref: My Information') }}>
        <List items={getInformationRows(account, label)} />
      </Card>
      <Card overTitle={{ ...heading, children: label('Ref: Settings') }}>
        <List items={getSettingsRows(account, label)} />
      </Card>
      <Hint text={getAppInformation()} />
    </Layout>
  </TitledPage>
)

/** Where people look after their own things. */
export const AccountPage = withLang(['AccountPage', 'AccountPasswordChangeFailure'])(View)
