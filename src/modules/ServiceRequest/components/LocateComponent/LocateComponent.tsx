import { useCallback, useMemo } from 'react'
import { LocationOffIcon } from '@/components/atoms/Icons/LocationOffIcon'
import { SearchIcon } from '@/components/atoms/Icons/SearchIcon'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { ActionsBar } from '@/components/organisms/ActionsBar/ActionsBar'
import { TunnelStepper } from '@/components/organisms/Tunnel/TunnelStepper'
import { Column } from '@/components/templates/Container/Column'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import type { LangProps } from '@/helpers/languages/types'
import { SwitchSiteContainer } from '@/modules/Sites/context/SwitchSiteContainer'
import { withLang } from '../../context/withLang'
import { getLocationTree } from '../../helpers/getLocationTree'
import type { RequestLocation } from '../../types/RequestLocation'
import type { Place } from '../../types/ServiceRequestDraft'
import styles from './LocateComponent.module.css'
import { LocationScanner, type LocationScannerProps } from './LocationScanner'
import { renderLocationItem } from './renderLocationItem'
import { renderLocationSections } from './renderLocationSections'
import { TypedLocation } from './TypedLocation'

interface LocateComponentProps extends LocationScannerProps {
  locations: Fetched<RequestLocation[]>
  /** None of them is there before the user has searched. */
  isSearchedOnly: boolean
  /** The place that was chosen before. */
  myLocation?: Place
  preferredLocation?: Place
  /** A place that was typed before. */
  roomText: string
  /** The path of this page. */
  path: string
  siteName: string
  searchText: string
  onSearch: (text: string) => void
  /** The place that the user has opened to look for another one in it. */
  openId?: string
  onOpenLocation: (id?: string) => void
  /** Places with others in them can be chosen from this level on. */
  lowestLevel: number
  canScan: boolean
  canType: boolean
  onSiteNoticeRead: () => void
  onSelect: (place: Place) => void
  onType: (name: string) => void
}

const searchableKeys = ['title'] as const
const none: RequestLocation[] = []

const View = ({
  locations,
  isSearchedOnly,
  myLocation,
  preferredLocation,
  roomText,
  path: returnPath,
  siteName,
  searchText,
  onSearch,
  openId,
  onOpenLocation,
  lowestLevel,
  canScan,
  canType,
  onSiteNoticeRead,
  onSelect,
  onType,
  label,
  ...scanner
}: LocateComponentProps & LangProps<'ServiceRequest', 'Locate'>) => {
  const { byId, roots, children, all, getPath } = getLocationTree(locations.data ?? none)
  const path = getPath(openId)
  const isBrowsing = path.length > 0

  const items = useMemo((): Place[] => {
    if (isBrowsing) return children.get(openId ?? '') ?? none
    if (searchText) return all
    const own = [myLocation, preferredLocation].flatMap(place => place ?? [])
    // The site's own record of a place knows what lies in it.
    const places = [...own.map(place => byId.get(place.id) ?? place), ...roots]
    return [...new Map(places.map(place => [place.id, place])).values()]
  }, [isBrowsing, openId, searchText, all, myLocation, preferredLocation, byId, roots, children])

  const renderItem = useCallback(
    (place: Place) => {
      const level = ('level' in place && place.level?.level) || 0
      const hasChildren = children.has(place.id)
      return renderLocationItem(place, {
        canSelect: !hasChildren || level >= lowestLevel,
        hasChildren,
        onSelect: () => onSelect(place),
        onNavigate: () => onOpenLocation(place.id),
        label,
      })
    },
    [children, lowestLevel, onSelect, onOpenLocation, label],
  )

  return (
    <ListPage
      title={label('Ref: Top bar title')}
      withNavBar={false}
      fetched={locations}
      items={items}
      itemRenderer={renderItem}
      sections={renderLocationSections({
        selected: myLocation,
        preferred: preferredLocation,
        label,
      })}
      config={{
        collapsibleSections: true,
        displaySectionItemNumber: true,
        // A search may fill all sections, and has to answer at once.
        displayedItemsNum: 10,
      }}
      noResults={
        isSearchedOnly && !searchText
          ? { icon: <SearchIcon />, title: label('Ref: search location by keywords') }
          : { icon: <LocationOffIcon />, title: label('Ref: No results') }
      }
      search={
        isBrowsing
          ? undefined
          : {
              searchableKeys,
              searchString: searchText,
              handleSearchChange: onSearch,
              placeholder: label('Ref: search location by keywords'),
              right: canScan && <LocationScanner {...scanner} label={label} />,
            }
      }
      listTopContent={
        <>
          {scanner.qrInfo.isSiteChanged && (
            <Notification
              look={NotificationLook.SUCCESS}
              title={label('Ref: Notification title')}
              dismissable
              onDismiss={onSiteNoticeRead}
            >
              {label('Ref: Notification info', { replace: { 'site name': siteName } })}
            </Notification>
          )}
          <div className={styles.site}>
            <SwitchSiteContainer
              sentence={label('Ref: Switch site component intro sentence')}
              redirectTo={returnPath}
            />
          </div>
          {isBrowsing ? (
            <Notification
              title={label('Displaying locations under', { end: 'colon' })}
              actions={[
                ...(path.length > 1
                  ? [
                      {
                        id: 'up',
                        children: label('Ref: Up one level'),
                        onClick: () => onOpenLocation(path.at(-2)?.id),
                      },
                    ]
                  : []),
                {
                  id: 'close',
                  children: label('close', { textTransform: 'capitalize' }),
                  onClick: () => onOpenLocation(),
                },
              ]}
            >
              {path.map(({ name }) => name).join(' / ')}
            </Notification>
          ) : (
            <Title tag={TitleTag.H2} size={TitleSize.HEADLINES}>
              {label('Ref: Page title')}
            </Title>
          )}
        </>
      }
      aside={
        <Column.Side>
          <TunnelStepper />
        </Column.Side>
      }
      actions={
        canType && !isBrowsing ? (
          <ActionsBar inMainColumn>
            <TypedLocation value={roomText} onConfirm={onType} label={label} />
          </ActionsBar>
        ) : undefined
      }
    />
  )
}

export const LocateComponent = withLang(['Locate'])(View)
