/*
 * Gathers what the list of dishes of one menu needs: the menu itself, its facility, the allergens
 * of the site, the cut-off answer, the menu card and the scanner. The route names the menu and may
 * carry the barcode of an article, which is handed to the scanner. Once an answer shows that the
 * facility or the menu does not exist, the page for a missing menu is shown instead.
 */
import { useCallback, useState } from 'react'
import { useSelector } from 'react-redux'
import { useParams } from 'wouter'
import type { ScanOpening } from '@/components/organisms/QrCodeReader/QrCodeReader'
import { useSiteId } from '@/helpers/core/useSiteId'
import { useFetch } from '@/helpers/fetch/useFetch'
import { readSetupOptionFromList } from '@/helpers/modules/readSetupOption'
import { decodePart } from '@/helpers/navigation/decodePart'
import { getOwn } from '@/helpers/records/getOwn'
import type { RootState } from '@/helpers/store/types'
import { getSetupOptions } from '@/modules/Core/api/getSetupOptions'
import { checkCutOffDate } from '../actions/checkCutOffDate'
import { downloadMenu } from '../actions/downloadMenu'
import { getAllergens } from '../actions/getAllergens'
import { ProductsList } from '../components/ProductsList/ProductsList'
import { getMenuItems } from '../helpers/getMenuItems'
import { getTableNumber } from '../helpers/getTableNumber'
import { isMenuRead } from '../helpers/isMenuRead'
import { useCurrentCart } from './cart/useCurrentCart'
import type { FacilitiesProps } from './FacilitiesProps'
import { MissingMenuContainer } from './MissingMenuContainer'
import { SiteChangeNoticeContainer } from './SiteChangeNoticeContainer'
import { ProductScannerContainer } from './scan/ProductScannerContainer'
import { useMenu } from './useMenu'

/**
 * One shared array keeps the fallback identical from render to render; a new [] each time would
 * look like a changed prop.
 */
const noAllergens: never[] = []

export const ProductsListContainer = ({ facilities }: FacilitiesProps) => {
  const { facilityId = '', date = '', ...params } = useParams()
  const barcode = params.barcode && decodePart(params.barcode)
  const menuId = Number(params.menuId)
  const { menu, isAnswered } = useMenu({ facilityId, menuId, date })
  const siteId = useSiteId()
  const allergens = useSelector(({ Order }: RootState) => getOwn(Order?.allergens ?? {}, siteId))
  const tableNumber = useSelector(({ Order }: RootState) => getTableNumber(Order, facilityId))
  useFetch(getAllergens, { siteId })

  const cart = useCurrentCart()
  // Without a barcode in the address this starts as true, with one as false. The start value is
  // read only at mounting, so a barcode that leaves the address later does not open the scanner.
  const [isScanOpen, setIsScanOpen] = useState<ScanOpening>(!barcode)
  const openScanner = useCallback(() => setIsScanOpen('user'), [])

  // There is no cutOff until the answer is in, and ordering counts as possible for that time.
  const { answer: cutOff } = useFetch(checkCutOffDate, {
    siteId,
    menuId,
    facilityId,
    orderPickupDate: date,
  })
  const hasMenuCard = readSetupOptionFromList(
    'allowMenuDownload',
    getSetupOptions('Retail', 'serviceType'),
  ).isActive
  const card = useFetch(downloadMenu, { siteId, menuId }, hasMenuCard)

  // Undefined as long as there is no menu, which also keeps canScan falsy and the scanner away.
  const isRead = useSelector(({ Order }: RootState) => menu.data && isMenuRead(Order, menu.data))
  // An article may be new to the menu that was known before.
  const canScan =
    isRead && menu.data?.isOrderable && menu.data.isScanAndGo && (!barcode || isAnswered)
  // No facility is found while the list is still loading, so its absence counts only once
  // facilities.data is there. In the same way a menu is missing only after isAnswered.
  const facility = facilities.data?.find(({ id }) => id === facilityId)
  if ((facilities.data && !facility) || (isAnswered && !menu.data))
    return <MissingMenuContainer facilityId={facilityId} menuId={menuId} date={date} />
  return (
    <ProductsList
      facility={{ ...facilities, data: facility }}
      date={date}
      menu={menu}
      allergens={allergens ?? noAllergens}
      isOrderingPossible={cutOff?.isOrderingPossible ?? true}
      menuCard={hasMenuCard && !card.hasFailed ? { url: card.answer?.url } : undefined}
      notices={<SiteChangeNoticeContainer />}
      tableNumber={tableNumber}
      hasCart={cart !== undefined}
      openScanner={canScan ? openScanner : undefined}
      scanner={
        canScan &&
        menu.data && (
          <ProductScannerContainer
            menu={menu.data}
            menuItems={getMenuItems(menu.data)}
            barcode={barcode}
            isOpen={isScanOpen}
            setIsOpen={setIsScanOpen}
          />
        )
      }
    />
  )
}
