/*
 * Fits the shared location page to the choice of a site within this module. Sites, code state and
 * list settings pass through untouched; the title, the path of the details and the settings that
 * depend on the brand are added here.
 */
import type { ComponentProps } from 'react'
import { getBrandConfig } from '@/helpers/brand/getBrandConfig'
import type { LangProps } from '@/helpers/languages/types'
import { pagePaths } from '../../config'
import { LocationListPage } from '../../context/LocationListPage'
import { withLang } from '../../context/withLang'
import { SitesDisplayType } from '../../types/SitesDisplayType'

type SitesListProps = Pick<
  ComponentProps<typeof LocationListPage>,
  'sites' | 'visited' | 'siteCode' | 'onSiteSelection' | 'settings' | 'onSettingsChange'
>

/**
 * A function, so that the brand is asked at each render and not once at import.
 */
const canEnableUserLocation = () => getBrandConfig({ default: true, pirex: false })

/** A brand whose sites are found more easily on a map has its own entry. */
const DEFAULT_DISPLAY_TYPE = { default: SitesDisplayType.LIST }

/**
 * The language code is taken out, so that it does not travel on with the list's props.
 */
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
    detailsPath={pagePaths.SiteDetails}
    defaultDisplayType={getBrandConfig(DEFAULT_DISPLAY_TYPE)}
    withDetails
  />
)

export const SitesList = withLang(['SitesList'])(View)
