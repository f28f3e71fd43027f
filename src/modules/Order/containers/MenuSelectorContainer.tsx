/*
 * Turns the address of a menu page into a list of menus to choose from, or leads straight on to
 * one of them. The parts of the address go to usePlace, which tells whether the place is found and
 * which restaurant counts. Menus are wanted only once the pricing tier is settled; they are then
 * joined with the facilities and narrowed to that restaurant. From the result, Selector either
 * shows the list or lets one of two effects navigate: to the only menu at a table, or to the
 * article that was scanned.
 */
import { useCallback, useEffect, useMemo, useState } from 'react'
import { useParams } from 'wouter'
import { type Filtering, getSelectedValues } from '@/components/organisms/Filters/Filtering'
import { keepFiltering, readKeptFiltering } from '@/components/organisms/Filters/keptFiltering'
import { useToday } from '@/helpers/dates/useToday'
import { appHistory } from '@/helpers/navigation/appHistory'
import { decodePart } from '@/helpers/navigation/decodePart'
import { fillPath } from '@/helpers/navigation/fillPath'
import { MenuSelector } from '../components/MenuSelector/MenuSelector'
import { PlaceNotices } from '../components/MenuSelector/PlaceNotices'
import { TierDialog } from '../components/MenuSelector/TierDialog'
import { pagePaths, selectedMenuFiltersCacheKey } from '../config'
import { convertToMenuItems } from '../helpers/convertToMenuItems'
import { getProductsPath } from '../helpers/getProductsPath'
import type { FacilitiesProps } from './FacilitiesProps'
import { SiteChangeNoticeContainer } from './SiteChangeNoticeContainer'
import { useTable } from './table/useTable'
import { useMenus } from './useMenus'
import { useMenuType } from './useMenuType'
import { useModuleContext } from './useModuleContext'
import { usePlace } from './usePlace'
import { usePricingTier } from './usePricingTier'

/**
 * Takes the first selected date; without a filtering or a date it gives an empty string, which
 * useChosenDay treats as a day that has passed.
 */
const getDay = (filtering: Filtering = {}) => {
  const [day = ''] = getSelectedValues(filtering, 'filter_date')
  return day
}

/** The day whose menus are shown. It is remembered, but a code on a table means today. */
const useChosenDay = (isRemembered: boolean) => {
  const today = useToday()
  // The initialiser runs on the first render only, so the kept filtering is read once and later
  // choices come through setDay.
  const [day, setDay] = useState(() =>
    getDay(isRemembered ? readKeptFiltering(selectedMenuFiltersCacheKey) : undefined),
  )
  const handleFilteringChange = useCallback((filtering: Filtering) => {
    keepFiltering(selectedMenuFiltersCacheKey, filtering)
    setDay(getDay(filtering))
  }, [])
  // Compares strings, so the format of a day must sort in the order of time. An empty day sorts
  // before any other and becomes today as well. As this is worked out on each render, a day that
  // passes while the page is open gives way to the new one.
  const hasPassed = day < today
  return { date: hasPassed ? today : day, handleFilteringChange }
}

interface MenuItemsOptions extends FacilitiesProps {
  date: string
  /** The only restaurant that counts, if there is one. */
  facilityId?: string
  /**
   * Stays false until the pricing tier is settled, which holds the menus back.
   */
  isWanted: boolean
}

/** The menus between which one can choose on a day. */
const useMenuItems = ({ date, facilities, facilityId, isWanted }: MenuItemsOptions) => {
  const menuType = useMenuType()
  const { data: menus, ...fetching } = useMenus({ date, menuType }, isWanted)
  const { data: places, ...fetchingPlaces } = facilities
  const data = useMemo(
    () =>
      menus &&
      places &&
      convertToMenuItems(menus, places, menuType).filter(
        ({ facility }) => !facilityId || facility.id === facilityId,
      ),
    [menus, places, menuType, facilityId],
  )
  // While the places are missing, their fetching state is spread last and overrides that of the
  // menus, so the page reports what it is still waiting for. Once they are there, the state of the
  // menus counts.
  return { data, ...fetching, ...(places ? {} : fetchingPlaces) }
}

interface CodeProps extends FacilitiesProps {
  locationId?: string
  outletId?: string
  /** With a menu, the code of an article of it. */
  barcode?: string
  menuId?: string
}

const Selector = ({ facilities, locationId, outletId, barcode, menuId }: CodeProps) => {
  const context = useModuleContext()
  const { isThere, isFound, isRefused, facilityId } = usePlace({ locationId, outletId })
  const maySkipList = useTable({ outletId, facilityId, isFound })
  const { isMissing, isSettled, ...tierChoice } = usePricingTier(isThere)
  // Any code with a location or an outlet starts at today, whatever day was kept.
  const { date, handleFilteringChange } = useChosenDay(!locationId && !outletId)
  // Memoised by date so that the object stays the same between renders of the same day.
  const filtering = useMemo(() => ({ filter_date: { [date]: true } }), [date])
  const { data, isAnswered, ...fetching } = useMenuItems({
    date,
    facilities,
    facilityId,
    isWanted: isSettled,
  })

  // Nothing is decided before the place is found and the menus are answered; otherwise an
  // unfinished list could pass for a single menu or for an unknown article.
  const found = isFound && isAnswered ? data : undefined
  // With maySkipList and a known restaurant, one menu is opened at once; with none or with two,
  // the list is shown.
  const onlyMenu = maySkipList && facilityId && found?.length === 1 ? found[0]?.menu : undefined
  const scannedMenu = barcode
    ? found?.find(({ menu }) => String(menu.id) === menuId)?.menu
    : undefined
  // Pushes, so that the way back from the menu leads to the list.
  useEffect(() => {
    if (onlyMenu) appHistory.push(getProductsPath(context, onlyMenu))
  }, [context, onlyMenu])
  // Replaces the address, so that going back doesn't land on the scan, which would lead forward
  // again.
  useEffect(() => {
    if (!scannedMenu || !barcode) return
    const { id, facilityId, date } = scannedMenu
    const values = { facilityId, menuId: id, date, barcode }
    appHistory.replace(fillPath(pagePaths.ProductsListWithBarcode, values))
  }, [scannedMenu, barcode])

  return (
    <>
      <MenuSelector
        context={context}
        menus={{ data: isFound ? data : undefined, ...fetching }}
        filtering={filtering}
        handleFilteringChange={handleFilteringChange}
        notices={
          <>
            <SiteChangeNoticeContainer />
            <PlaceNotices
              isRefused={isRefused}
              isArticleUnknown={Boolean(barcode && found && !scannedMenu && !isRefused)}
              areTiersMissing={isMissing}
            />
          </>
        }
      />
      <TierDialog {...tierChoice} />
    </>
  )
}

/** Each code begins anew: what the one before has led to doesn't count. */
export const MenuSelectorContainer = ({ facilities }: FacilitiesProps) => {
  const { locationId, outletId, menuId, ...params } = useParams()
  // The code stands encoded in the address and is decoded here, before it is compared or filled
  // into another path.
  const barcode = params.barcode && decodePart(params.barcode)
  // A new key makes React mount a new Selector with fresh state. The join keeps the places of
  // absent parts: location 8 gives "8,," and outlet 8 gives ",8,", so the two don't share a key.
  return (
    <Selector
      key={[locationId, outletId, barcode].join()}
      facilities={facilities}
      locationId={locationId}
      outletId={outletId}
      barcode={barcode}
      menuId={menuId}
    />
  )
}
