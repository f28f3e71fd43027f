import { useEffect, useMemo } from 'react'
import { useParams } from 'wouter'
import { appHistory } from '@/helpers/navigation/appHistory'
import { decodePart } from '@/helpers/navigation/decodePart'
import { fillPath } from '@/helpers/navigation/fillPath'
import { MenuSelector } from '../components/MenuSelector/MenuSelector'
import { PlaceNotices } from '../components/MenuSelector/PlaceNotices'
import { TierDialog } from '../components/MenuSelector/TierDialog'
import { pagePaths } from '../config'
import { getProductsPath } from '../helpers/getProductsPath'
import type { FacilitiesProps } from './FacilitiesProps'
import { SiteChangeNoticeContainer } from './SiteChangeNoticeContainer'
import { useTable } from './table/useTable'
import { useChosenDay } from './useChosenDay'
import { useMenuItems } from './useMenuItems'
import { useModuleContext } from './useModuleContext'
import { usePlace } from './usePlace'
import { usePricingTier } from './usePricingTier'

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
  const { date, handleFilteringChange } = useChosenDay(!locationId && !outletId)
  const filtering = useMemo(() => ({ filter_date: { [date]: true } }), [date])
  const { data, isAnswered, ...fetching } = useMenuItems({
    date,
    facilities,
    facilityId,
    isWanted: isSettled,
  })

  const found = isFound && isAnswered ? data : undefined
  const onlyMenu = maySkipList && facilityId && found?.length === 1 ? found[0]?.menu : undefined
  const scannedMenu = barcode
    ? found?.find(({ menu }) => String(menu.id) === menuId)?.menu
    : undefined
  useEffect(() => {
    if (onlyMenu) appHistory.push(getProductsPath(context, onlyMenu))
  }, [context, onlyMenu])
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
  const barcode = params.barcode && decodePart(params.barcode)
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
