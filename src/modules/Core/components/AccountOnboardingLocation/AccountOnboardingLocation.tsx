/*
 * Shows a new user either the list of sites or the details of one, depending on whether `siteId`
 * is set. Both branches get the same list settings, selection callback and notice, so a choice
 * that failed is reported on whichever of the two is open. The list leads to the details through
 * the `site` query parameter of its own path, and the details get that same path as `listPath`.
 */
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import type { ListSettingsProps } from '@/components/templates/ListPage/useListSettings'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import { getFailureText } from '@/helpers/errors/getFailureText'
import type { ApiResult } from '@/helpers/fetch/types'
import type { LangProps } from '@/helpers/languages/types'
import { LocationListPage } from '@/modules/Sites/context/LocationListPage'
import { SiteDetails } from '@/modules/Sites/context/SiteDetails'
import type { useSiteCode } from '@/modules/Sites/context/useSiteCode'
import { pagePaths } from '../../config/pagePaths'
import { withLang } from '../../context/withLang'
import type { Site } from '../../types/Site'

export type Failure = Pick<ApiResult<unknown>, 'mayHaveArrived'>

interface AccountOnboardingLocationProps extends ListSettingsProps {
  sites: Fetched<Site[]>
  /** The one that the user looks at, instead of at the list. */
  siteId?: string
  siteCode: ReturnType<typeof useSiteCode>
  onSiteSelection: (site: { id: string }) => void
  /** The site that the user chose last did not become theirs. */
  failure?: Failure
}

const View = ({
  siteId,
  siteCode,
  failure,
  label,
  languageCode: _,
  ...choice
}: AccountOnboardingLocationProps & LangProps<'Core', 'AccountOnboardingLocation'>) => {
  // Stays undefined without a failure, so neither branch has a notice to show. With one,
  // `mayHaveArrived` picks the text.
  const notice = failure && (
    <Notification look={NotificationLook.ERROR}>
      {label(failure.mayHaveArrived ? 'Ref: No answer' : getFailureText())}
    </Notification>
  )
  const listPath = pagePaths.OnboardingLocation
  // An empty `siteId` counts as none and shows the list.
  if (siteId) {
    return (
      <SiteDetails {...choice} id={siteId} listPath={listPath} withMap={false} notice={notice} />
    )
  }
  return (
    <LocationListPage
      {...choice}
      title={label('Ref: Page title')}
      siteCode={siteCode}
      codeLabel={label}
      detailsPath={`${listPath}?site=:id`}
      withNavBar={false}
      notice={notice}
    />
  )
}

/** Where a new user chooses their first site. */
export const AccountOnboardingLocation = withLang(['AccountOnboardingLocation'])(View)
