import { type ReactNode, useMemo, useState } from 'react'
import { ArrowRightIcon } from '@/components/atoms/Icons/ArrowRightIcon'
import { BuildingIcon } from '@/components/atoms/Icons/BuildingIcon'
import { PlaceIllustration } from '@/components/atoms/Illustrations/PlaceIllustration'
import { ActionsBar } from '@/components/organisms/ActionsBar/ActionsBar'
import { Column } from '@/components/templates/Container/Column'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import { type Fetched, Loadable } from '@/components/templates/Loadable/Loadable'
import type { LangProps } from '@/helpers/languages/types'
import type { Site } from '@/modules/Core/types/Site'
import styles from '../components/LocationListPage/LocationListPage.module.css'
import { SiteCodeDialog } from '../components/LocationListPage/SiteCodeDialog'
import { SiteCodeScanner } from '../components/LocationListPage/SiteCodeScanner'
import { sortSitesByDistance } from '../components/LocationListPage/sortSitesByDistance'
import { useGeoLocation } from '../components/LocationListPage/useGeoLocation'
import type { SiteCodeLabel } from '../types/SiteCodeLabel'
import type { useSiteCode } from './useSiteCode'
import { withLang } from './withLang'

interface LocationListPageProps {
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
  /** Stands above the list. */
  notice?: ReactNode
}

const View = ({
  sites,
  visited = [],
  onSiteSelection,
  siteCode,
  codeLabel,
  enableUserLocation = true,
  notice,
  label,
  ...page
}: LocationListPageProps & LangProps<'Sites', 'SitesList'>) => {
  const [searchText, setSearchText] = useState('')
  const position = useGeoLocation(enableUserLocation)
  const { data } = sites
  const items = useMemo(
    () =>
      sortSitesByDistance(data ?? [], position).map(site => ({
        id: site.id,
        title: site.name,
        description: [site.address?.city, site.address?.country].filter(Boolean).join(', '),
        searchableDescription: [site.address?.line1, site.address?.line2].filter(Boolean).join(),
        imgElement: <BuildingIcon className={styles.picture} />,
        highlightedActions: [{ element: <ArrowRightIcon title={label('Select site')} /> }],
        tileAction: () => onSiteSelection(site),
      })),
    [data, position, onSiteSelection, label],
  )
  type Item = (typeof items)[number]

  const rankOf = ({ id }: Item) => visited.findIndex(site => site.id === id)
  const sections = searchText
    ? [{ title: label('Search results'), filter: (found: Item[]) => found }]
    : [
        {
          title: label('Recently visited'),
          filter: (all: Item[]) =>
            all.filter(item => rankOf(item) >= 0).sort((a, b) => rankOf(a) - rankOf(b)),
        },
        {
          title: label('All other sites'),
          filter: (all: Item[]) => all.filter(item => rankOf(item) < 0),
        },
      ]

  return (
    <ListPage
      {...page}
      items={items}
      sections={sections}
      config={{ collapsibleSections: true }}
      search={
        data
          ? {
              searchableKeys: ['title', 'searchableDescription'],
              handleSearchChange: setSearchText,
            }
          : undefined
      }
      customListRenderer={data ? undefined : () => <Loadable {...sites}>{() => null}</Loadable>}
      listTopContent={notice}
      aside={
        <Column.Complementary>
          <PlaceIllustration />
        </Column.Complementary>
      }
      actions={
        <ActionsBar>
          <SiteCodeScanner
            siteCode={siteCode}
            codeLabel={codeLabel}
            isScanOpen={data?.length === 0}
          />
          <SiteCodeDialog siteCode={siteCode} codeLabel={codeLabel} />
        </ActionsBar>
      }
    />
  )
}

/** Where somebody chooses a site: from a list, by its code, or by scanning that. */
export const LocationListPage = withLang(['SitesList'])(View)
