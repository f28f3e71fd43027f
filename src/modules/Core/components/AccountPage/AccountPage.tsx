/*
 * Renders the account page from one props object: once `label` is split off, the rest goes as
 * `account` to three helpers, which make the actions, the information rows and the settings rows.
 * Which entries appear is decided in those helpers, not here.
 */
import { Card } from '@/components/atoms/Card/Card'
import { Hint } from '@/components/atoms/Hint/Hint'
import { TitleTag } from '@/components/atoms/Title/Title'
import { List } from '@/components/organisms/List/List'
import type { LangProps } from '@/helpers/languages/types'
import { settings } from '@/helpers/settings/settings'
import { withLang } from '../../context/withLang'
import { AccountFrame } from '../AccountFrame/AccountFrame'
import type { AccountPageProps } from './AccountPageProps'
import { getActions } from './getActions'
import { getInformationRows } from './getInformationRows'
import { getSettingsRows } from './getSettingsRows'

/** What somebody reads out to the support. Only a test build names its environment. */
const getAppInformation = () => {
  // Upper case makes the comparison ignore how the setting is written: `prod` leaves the
  // environment out just as `PROD` does, while `qa` shows as `QA`.
  const environment = settings.PORTAL_ENV_CODE.toUpperCase()
  return `${settings.APP_NAME} ${environment === 'PROD' ? '' : environment} ${settings.BUILD_NUMBER}`
}

/**
 * The two text groups are the pair that `AccountPageLabel` names, so this `label` fits the
 * helpers.
 */
const View = ({
  label,
  ...account
}: AccountPageProps & LangProps<'Core', 'AccountPage' | 'AccountPasswordChangeFailure'>) => (
  <AccountFrame
    title={label('Ref: Page title')}
    hasBackLink={false}
    hideAccountLink
    actions={getActions(account, label)}
  >
    <Card className="mb-L" overTitle={{ tag: TitleTag.H2, children: label('Ref: My Information') }}>
      <List items={getInformationRows(account, label)} />
    </Card>
    <Card overTitle={{ tag: TitleTag.H2, children: label('Ref: Settings') }}>
      <List items={getSettingsRows(account, label)} />
    </Card>
    <Hint text={getAppInformation()} />
  </AccountFrame>
)

/** Where people look after their own things. */
export const AccountPage = withLang(['AccountPage', 'AccountPasswordChangeFailure'])(View)
