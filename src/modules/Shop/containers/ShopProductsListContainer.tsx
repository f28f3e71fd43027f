/*
 * Shows the menu that the list settings select. Parameters of a link are first moved into the
 * filtering and removed from the address, so that the filtering alone decides from then on.
 * useChosenMenu derives the facility, day and moment from it, and each change of facility or
 * moment shown is reported to the store as a view.
 */
import { useEffect, useLayoutEffect, useRef } from 'react'
import { useDispatch } from 'react-redux'
import { useHistoryState } from 'wouter/use-browser-location'
import type { ListSettingsProps } from '@/components/templates/ListPage/useListSettings'
import { useCurrency } from '@/helpers/core/useCurrency'
import { appHistory } from '@/helpers/navigation/appHistory'
import { useQueryParams } from '@/helpers/navigation/useQueryParams'
import type { AppDispatch } from '@/helpers/store/types'
import { getFacilityType } from '@/modules/Facilities/api/getFacilityType'
import type { Facility } from '@/modules/Facilities/types/Facility'
import { FacilityType } from '@/modules/Facilities/types/FacilityType'
import { SiteChangeNotice } from '@/modules/Sites/context/SiteChangeNotice'
import { ShopProductsList } from '../components/ProductsList/ShopProductsList'
import { pagePaths } from '../config'
import type { FacilitiesProps } from './FacilitiesProps'
import { useCart } from './useCart'
import { useChosenMenu } from './useChosenMenu'

interface ShopProductsListContainerProps extends FacilitiesProps, ListSettingsProps {}

const choosable: FacilityType[] = [FacilityType.FoodNonRetail, FacilityType.NonFoodNonRetail]
const isChoosable = (facility: Facility) => choosable.includes(getFacilityType(facility))

/**
 * For 'filter_date' and 'tomorrow' this gives { filter_date: { tomorrow: true } }. Without a value
 * it gives an empty object, so spreading it leaves that filter as it was.
 */
const select = (id: string, value?: string) => (value ? { [id]: { [value]: true } } : {})

export const ShopProductsListContainer = ({
  facilities,
  settings,
  onSettingsChange,
}: ShopProductsListContainerProps) => {
  const dispatch = useDispatch<AppDispatch>()
  const { facilityId, strDate, moment } = useQueryParams()
  const isLinked = Boolean(facilityId || strDate || moment)
  const { filtering } = settings
  // A layout effect, so that the linked choice is applied before the browser paints.
  useLayoutEffect(() => {
    if (!isLinked) return
    const linked = {
      ...select('filter_facility', facilityId),
      ...select('filter_date', strDate),
      ...select('filter_moment', moment),
    }
    onSettingsChange({ filtering: { ...filtering, ...linked } })
    // Removing the parameters also ends the effect: isLinked turns false. Otherwise the changed
    // filtering, being a dependency, would start it again.
    appHistory.replace(pagePaths.ProductsList)
  }, [isLinked, facilityId, strDate, moment, filtering, onSettingsChange])

  const places = facilities.data ?? []
  // While a link is still to be applied, no places are passed, so the previous choice is neither
  // shown nor counted as a view.
  const chosen = useChosenMenu(isLinked ? [] : places, filtering)
  const shownId = chosen.facility?.id
  const shownMoment = chosen.moment
  const viewed = useRef('')
  useEffect(() => {
    const view = `${shownId}|${shownMoment}`
    if (!shownId || !shownMoment || view === viewed.current) return
    // What somebody goes on to says more than what the page opens with.
    const val = viewed.current ? 1 : 0.5
    viewed.current = view
    dispatch({ type: 'OFFERING_VIEWED', facilityId: shownId, val })
  }, [dispatch, shownId, shownMoment])

  const hasSiteChanged = useHistoryState<{ hasSiteChanged?: boolean } | null>()?.hasSiteChanged
  // Until the facilities are there, their own fetch state stands in for that of the offering, so
  // the list shows their failure and retries them.
  return (
    <ShopProductsList
      notice={hasSiteChanged && <SiteChangeNotice inheritStyle="mb-M" />}
      {...chosen}
      offering={facilities.data ? chosen.offering : { ...facilities, data: undefined }}
      facilities={places.filter(isChoosable)}
      cart={useCart().cart}
      currency={useCurrency()}
      settings={settings}
      onSettingsChange={onSettingsChange}
    />
  )
}
