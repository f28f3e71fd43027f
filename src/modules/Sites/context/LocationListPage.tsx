import { type ReactNode, useState } from 'react'
import { PlaceIllustration } from '@/components/atoms/Illustrations/PlaceIllustration'
import { ActionsBar } from '@/components/organisms/ActionsBar/ActionsBar'
import { Column } from '@/components/templates/Container/Column'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import type { ListSettingsProps } from '@/components/templates/ListPage/useListSettings'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import type { LangProps } from '@/helpers/languages/types'
import type { Site } from '@/modules/Core/types/Site'
import { getSections } from '../components/LocationListPage/getSections'
import { SiteCodeDialog } from '../components/LocationListPage/SiteCodeDialog'
import { SiteCodeScanner } from '../components/LocationListPage/SiteCodeScanner'
import { SitesMap } from '../components/LocationListPage/SitesMap'
import { useGeoLocation } from '../components/LocationListPage/useGeoLocation'
import { useSiteTiles } from '../components/LocationListPage/useSiteTiles'
import { ViewSwitch } from '../components/LocationListPage/ViewSwitch'
import type { SiteCodeLabel } from '../types/SiteCodeLabel'
import { SitesDisplayType } from '../types/SitesDisplayType'
import type { useSiteCode } from './useSiteCode'
import { withLang } from './withLang'

interface LocationListPageProps extends ListSettingsProps {
  title: string
  withNavBar?: boolean
  hasBackLink?: boolean
  sites: Fetched<Site[]>
  /** Recently visited ones, the last one first. */
  visited?: Site[]
  onSiteSelection: (site: Site) => void
  siteCode: ReturnType<typeof useSiteCode>
  codeLabel: SiteCodeLabel
  /** Asks the device where it is, to show the nearest sites first. */
  enableUserLocation?: boolean
  /** The page of one site, with ":id" in the place of its id. */
  detailsPath: `${string}:id${string}`
  /** Shows more of the sites: their pictures, their places on a map. */
  withDetails?: boolean
  /** How the sites are shown at first. */
  defaultDisplayType?: SitesDisplayType
  /** Stands above the list. */
  notice?: ReactNode
}

const searchableKeys = ['title', 'description', 'searchableDescription'] as const

const View = ({
  sites,
  visited = [],
  onSiteSelection,
  siteCode,
  codeLabel,
  enableUserLocation = true,
  detailsPath,
  withDetails = false,
  defaultDisplayType = SitesDisplayType.LIST,
  notice,
  label,
  ...page
}: LocationListPageProps & LangProps<'Sites', 'SitesList'>) => {
  const position = useGeoLocation(enableUserLocation)
  const items = useSiteTiles({
    sites: sites.data,
    position,
    onSiteSelection,
    detailsPath,
    withPictures: withDetails,
    label,
  })
  const [chosenView, setView] = useState(defaultDisplayType)
  // It is there from the start: the search would move down when the sites come.
  const hasMap = withDetails && (!sites.data || items.some(({ coordinates }) => coordinates))
  const isMap = hasMap && chosenView === SitesDisplayType.MAP

  return (
    <ListPage
      {...page}
      fetched={sites}
      items={items}
      sections={getSections({
        items,
        visited,
        isSearching: page.settings.searchString !== '',
        label,
      })}
      config={{ collapsibleSections: true }}
      longTileTextVisible
      twoTilesColumns
      search={isMap ? undefined : { searchableKeys }}
      customListRenderer={
        isMap ? () => <SitesMap items={items} position={position} label={label} /> : undefined
      }
      listTopContent={
        <>
          {notice}
          {hasMap && <ViewSwitch view={chosenView} onChange={setView} label={label} />}
        </>
      }
      aside={
        <Column.Complementary>
          <PlaceIllustration />
        </Column.Complementary>
      }
      actions={
        // On a phone they would lie over the site that is chosen on the map.
        <ActionsBar isStatic={isMap}>
          <SiteCodeScanner
            siteCode={siteCode}
            codeLabel={codeLabel}
            // Where a found site could not be joined, the camera would cover the reason.
            isScanOpen={sites.data?.length === 0 && !siteCode.isSiteCodeFound}
          />
          <SiteCodeDialog siteCode={siteCode} codeLabel={codeLabel} />
        </ActionsBar>
      }
    />
  )
}

/** Where somebody chooses a site: from a list, by its code, or by scanning that. */
export const LocationListPage = withLang(['SitesList'])(View)
