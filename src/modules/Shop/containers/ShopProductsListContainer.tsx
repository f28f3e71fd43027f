import { useEffect, useEffectEvent } from 'react'
import { useDispatch } from 'react-redux'
import type { ListSettingsProps } from '@/components/templates/ListPage/useListSettings'
import { appHistory } from '@/helpers/navigation/appHistory'
import { useQueryParams } from '@/helpers/navigation/useQueryParams'
import type { AppDispatch } from '@/helpers/store/types'
import { ShopProductsList } from '../components/ProductsList/ShopProductsList'
import { pagePaths, persistLocally } from '../config'
import { isSeller } from '../helpers/isSeller'
import type { FacilitiesProps } from './FacilitiesProps'
import { useCart } from './useCart'
import { useChosenMenu } from './useChosenMenu'
import { useCurrency } from './useCurrency'

interface ShopProductsListContainerProps extends FacilitiesProps, ListSettingsProps {}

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
  useEffect(() => {
    if (!isLinked) return
    const linked = {
      ...select('filter_facility', facilityId),
      ...select('filter_date', strDate),
      ...select('filter_moment', moment),
    }
    onSettingsChange({ filtering: { ...filtering, ...linked } })
    appHistory.replace(pagePaths.ProductsList)
  }, [isLinked, facilityId, strDate, moment, filtering, onSettingsChange])

  const chosen = useChosenMenu(isLinked ? [] : facilities, filtering)
  const shownId = chosen.facility?.id
  const shownMoment = chosen.moment
  // What somebody has chosen says more than what is shown to everybody.
  const countView = useEffectEvent((id: string) =>
    dispatch({
      type: 'OFFERING_VIEWED',
      facilityId: id,
      val: filtering ? 1 : 0.5,
      persistLocally,
    }),
  )
  useEffect(() => {
    if (shownId && shownMoment) countView(shownId)
  }, [shownId, shownMoment])

  return (
    <ShopProductsList
      {...chosen}
      facilities={facilities.filter(isSeller)}
      cart={useCart().cart}
      currency={useCurrency()}
      settings={settings}
      onSettingsChange={onSettingsChange}
    />
  )
}
