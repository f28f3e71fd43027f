import type { ComponentProps } from 'react'
import { getBrandConfig } from '@/helpers/brand/getBrandConfig'
import type { LangProps } from '@/helpers/languages/types'
import { LocationListPage } from '../../context/LocationListPage'
import { withLang } from '../../context/withLang'

type SitesListProps = Pick<
  ComponentProps<typeof LocationListPage>,
  'sites' | 'visited' | 'siteCode' | 'onSiteSelection'
>

const canEnableUserLocation = () => getBrandConfig({ default: true, pirex: false })

const View = ({
  label,
  languageCode: _,
  ...list
}: SitesListProps & LangProps<'Sites', 'SitesList'>) => (
  <LocationListPage
    {...list}
    title={label('Ref: Page title')}
    hasBackLink={false}
    codeLabel={label}
    enableUserLocation={canEnableUserLocation()}
    withDetails
  />
)

export const SitesList = withLang(['SitesList'])(View)
