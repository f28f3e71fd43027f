import { useMemo } from 'react'
import { LocationOffIcon } from '@/components/atoms/Icons/LocationOffIcon'
import { SearchIcon } from '@/components/atoms/Icons/SearchIcon'
import { ActionsBar } from '@/components/organisms/ActionsBar/ActionsBar'
import { TunnelStepper } from '@/components/organisms/Tunnel/TunnelStepper'
import { Column } from '@/components/templates/Container/Column'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import { type Fetched, Loadable } from '@/components/templates/Loadable/Loadable'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import { getLocationTree } from '../../helpers/getLocationTree'
import type { RequestLocation } from '../../types/RequestLocation'
import type { Place } from '../../types/ServiceRequestDraft'
import styles from './LocateComponent.module.css'
import { LocateIntro, type LocateIntroProps } from './LocateIntro'
import { LocationScanner, type LocationScannerProps } from './LocationScanner'
import { renderLocationItem } from './renderLocationItem'
import { renderLocationSections } from './renderLocationSections'
import { TypedLocation } from './TypedLocation'

interface LocateComponentProps extends LocateIntroProps {
  locations: Fetched<RequestLocation[]>
  /** None of them is there before the user has searched. */
  isSearchedOnly: boolean
  searchText: string
  onSearch: (text: string) => void
  /** The place whose code was scanned stands alone: others may be called the same. */
  scannedId?: string
  /** The place that the user has opened to look for another one in it. */
  openId?: string
  /** Places with others in them can be chosen from this level on. */
  lowestLevel: number
  /** The place that was chosen before. */
  myLocation?: Place
  preferredLocation?: Place
  onSelect: (place: Place) => void
  /** A place that was typed before. */
  roomText: string
  /** Absent where the place has to be one of the list. */
  onType?: (name: string) => void
  /** Absent where places have no codes. */
  scanner?: LocationScannerProps
}

const searchableKeys = ['title'] as const
const config = {
  collapsibleSections: true,
  displaySectionItemNumber: true,
  // A search may fill all sections, and has to answer at once.
  displayedItemsNum: 10,
}
const none: RequestLocation[] = []

const View = ({
  locations,
  isSearchedOnly,
  searchText,
  onSearch,
  scannedId = '',
  openId = '',
  lowestLevel,
  myLocation,
  preferredLocation,
  onSelect,
  roomText,
  onType,
  scanner,
  label,
  ...intro
}: LocateComponentProps & LangProps<'ServiceRequest', 'Locate'>) => {
  const tree = getLocationTree(locations.data ?? none)
  const path = tree.getPath(openId)
  const isBrowsing = path.length > 0

  const items = useMemo((): Place[] => {
    if (isBrowsing) return tree.children.get(openId) ?? none
    const scanned = tree.byId.get(scannedId)
    if (scanned) return [scanned]
    if (searchText) return tree.all
    const own = [myLocation, preferredLocation].flatMap(place => place ?? [])
    // The site's own record of a place knows what lies in it.
    const places = [...own.map(place => tree.byId.get(place.id) ?? place), ...tree.roots]
    return [...new Map(places.map(place => [place.id, place])).values()]
  }, [tree, isBrowsing, openId, scannedId, searchText, myLocation, preferredLocation])

  // The places of a large site take seconds, and most people ask for something where they always are.
  const isOwnFirst = !locations.data && !searchText && !openId && items.length > 0

  const renderItem = (place: Place) => {
    const hasChildren = tree.children.has(place.id)
    const level = ('level' in place && place.level?.level) || 0
    return renderLocationItem(place, {
      canSelect: !hasChildren || level >= lowestLevel,
      hasChildren,
      onSelect: () => onSelect(place),
      onNavigate: () => intro.onOpenLocation(place.id),
      label,
    })
  }

  return (
    <ListPage
      title={label('Ref: Top bar title')}
      withNavBar={false}
      fetched={isOwnFirst ? undefined : locations}
      items={items}
      itemRenderer={renderItem}
      sections={renderLocationSections({
        selected: myLocation,
        preferred: preferredLocation,
        label,
      })}
      config={config}
      noResults={
        isSearchedOnly && searchText.trim().length < 2
          ? { icon: <SearchIcon />, title: label('Ref: search location by keywords') }
          : {
              icon: <LocationOffIcon />,
              // The first one asks people to type the place.
              title: label(
                onType ? 'Ref: No results' : 'Your selection did not return any result.',
              ),
            }
      }
      search={
        isBrowsing
          ? undefined
          : {
              searchableKeys,
              searchString: searchText,
              handleSearchChange: onSearch,
              placeholder: label('Ref: search location by keywords'),
              right: scanner && <LocationScanner {...scanner} label={label} />,
            }
      }
      listTopContent={<LocateIntro {...intro} path={path} label={label} />}
      aside={
        <Column.Side>
          <TunnelStepper />
        </Column.Side>
      }
      actions={
        onType && !isBrowsing ? (
          <ActionsBar inMainColumn>
            <TypedLocation value={roomText} onConfirm={onType} label={label} />
          </ActionsBar>
        ) : undefined
      }
    >
      {isOwnFirst && (
        <div className={styles.others}>
          <Loadable {...locations}>{() => null}</Loadable>
        </div>
      )}
    </ListPage>
  )
}

export const LocateComponent = withLang(['Locate'])(View)
