import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import type { LangProps } from '@/helpers/languages/types'
import { LocationListPage } from '@/modules/Sites/context/LocationListPage'
import type { useSiteCode } from '@/modules/Sites/context/useSiteCode'
import { withLang } from '../../context/withLang'
import type { Site } from '../../types/Site'

interface AccountOnboardingLocationProps {
  sites: Fetched<Site[]>
  siteCode: ReturnType<typeof useSiteCode>
  onSiteSelection: (site: { id: string }) => void
  /** The site that the user chose last did not become theirs. */
  hasFailed: boolean
}

const View = ({
  hasFailed,
  label,
  languageCode: _,
  ...list
}: AccountOnboardingLocationProps & LangProps<'Core', 'AccountOnboardingLocation'>) => (
  <LocationListPage
    {...list}
    title={label('Ref: Page title')}
    codeLabel={label}
    withNavBar={false}
    notice={
      hasFailed && (
        <Notification look={NotificationLook.ERROR}>{label('Something went wrong')}</Notification>
      )
    }
  />
)

/** Where a new user chooses their first site. */
export const AccountOnboardingLocation = withLang(['AccountOnboardingLocation'])(View)
