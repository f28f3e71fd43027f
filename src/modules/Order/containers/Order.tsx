import { type ComponentType, useEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { Redirect, Route, useLocation, useParams } from 'wouter'
import { useHistoryState } from 'wouter/use-browser-location'
import { useCurrency } from '@/helpers/core/useCurrency'
import { useSiteId } from '@/helpers/core/useSiteId'
import { parseLocalDate } from '@/helpers/dates/parseLocalDate'
import { useToday } from '@/helpers/dates/useToday'
import { useKnown } from '@/helpers/fetch/useKnown'
import { SERVICE } from '@/helpers/modules/service'
import { withModuleContext } from '@/helpers/modules/withModuleContext'
import { appHistory } from '@/helpers/navigation/appHistory'
import { homePath } from '@/helpers/navigation/homePath'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withOwnState } from '@/helpers/persistence/withOwnState'
import { withReducer } from '@/helpers/persistence/withReducer'
import { store } from '@/helpers/store/store'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { noFacilities } from '@/modules/Facilities/api/noFacilities'
import { getOrderHistory } from '../actions/getOrderHistory'
import { setTable } from '../api/setTable'
import { OrderHistory } from '../components/OrderHistory/OrderHistory'
import { FailOrder } from '../components/OrderResult/FailOrder'
import { SuccessOrder } from '../components/OrderResult/SuccessOrder'
import { menuModulePath, modulePath, orderMenuPrefix, pagePaths } from '../config'
import { orderReducer } from '../reducers/orderReducer'
import { CartNotice } from '../types/CartNotice'
import { keptFields } from '../types/keptFields'
import { ModuleContext } from '../types/ModuleContext'
import { CartContainer } from './cart/CartContainer'
import { usePastCart } from './cart/usePastCart'
import type { FacilitiesProps } from './FacilitiesProps'
import { OrderHistoryDetailsContainer } from './history/OrderHistoryDetailsContainer'
import { MenuSelectorContainer } from './MenuSelectorContainer'
import { ProductDetailsContainer } from './ProductDetailsContainer'
import { ProductsListContainer } from './ProductsListContainer'
import { TableCheckInContainer } from './table/TableCheckInContainer'
import { useModuleContext } from './useModuleContext'

const FailOrderContainer = () => {
  const state = useHistoryState<{ news?: CartNotice } | null>()
  const cart = useSelector(({ Order }: RootState) => Order?.cart)
  // The next try went through: whoever goes back past it must not take that for a failure.
  if (!cart) return <Redirect to={pagePaths.Cart} replace />
  return <FailOrder facilityId={cart.facilityId} news={state?.news ?? CartNotice.FAILED} />
}

const SuccessOrderContainer = ({ facilities }: FacilitiesProps) => {
  const dispatch = useDispatch<AppDispatch>()
  // Another one may be confirmed while somebody still reads where to fetch this one.
  const [order] = useState(() => store.getState().Order?.placed)
  const { draft, cart } = order ?? {}
  const ownCurrency = useCurrency()
  useEffect(() => {
    // A cart that was begun since has a table of its own.
    if (cart && !store.getState().Order?.cart) dispatch(setTable())
  }, [dispatch, cart])

  if (!draft || !cart) return <Redirect to={homePath} replace />
  const facility = facilities.data?.find(({ id }) => id === cart.facilityId)
  // Whoever pays online may be at another site by the time they come back.
  const currency = cart.currency ?? ownCurrency
  return <SuccessOrder {...{ draft, cart, currency }} facilityName={facility?.title} />
}

const OrderHistoryContainer = ({ facilities }: FacilitiesProps) => {
  const history = useSelector(({ Order }: RootState) => Order?.orderHistory)
  const placedId = useSelector(({ Order }: RootState) => Order?.placed?.orderId)
  const siteId = useSiteId()
  const known = history?.siteId === siteId ? history.orders : undefined
  const orders = useKnown(getOrderHistory, { siteId, placedId }, known, siteId !== '')
  return <OrderHistory orders={orders} facilities={facilities.data} />
}

const twoHours = 2 * 3_600_000

/** Whoever goes on two hours after they sat down at a table has left it. */
const useTableNumberExpiry = () => {
  const dispatch = useDispatch<AppDispatch>()
  const [path] = useLocation()
  const scanTime = useSelector(({ Order }: RootState) => Order?.tableQRScanTime)
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page looks at the clock anew.
  useEffect(() => {
    if (scanTime && Date.now() - scanTime >= twoHours) dispatch(setTable())
  }, [dispatch, scanTime, path])
}

/** The code of a place leads on by itself: on the way back, the plain list of menus takes its place. */
const useBackNavigation = () => {
  useEffect(() => {
    const skipCode = () => {
      if (appHistory.location.pathname.includes(orderMenuPrefix)) {
        appHistory.replace(pagePaths.Module)
      }
    }
    window.addEventListener('popstate', skipCode)
    return () => window.removeEventListener('popstate', skipCode)
  }, [])
}

/** What was left open overnight gives way to the menus of the new day. */
const withCurrentDay = (Page: ComponentType<FacilitiesProps>) => (props: FacilitiesProps) => {
  const { date = '' } = useParams()
  const today = useToday()
  const isMenu = useModuleContext() === ModuleContext.MENU
  if (parseLocalDate(date) >= parseLocalDate(today)) return <Page {...props} />
  return <Redirect to={isMenu ? menuModulePath : modulePath} replace />
}

type Page = ComponentType<FacilitiesProps>

const Products = withCurrentDay(ProductsListContainer)
const Product = withCurrentDay(ProductDetailsContainer)

const withCart = withOwnState('Order')
const Cart = withCart(CartContainer)
const Success = withCart(SuccessOrderContainer)

/** In this order: the first one that matches counts. */
const pages: [path: string, Page: Page][] = [
  [pagePaths.Module, MenuSelectorContainer],
  [pagePaths.MenuModule, MenuSelectorContainer],
  [`${pagePaths.MenuListWithLocation}/*?`, MenuSelectorContainer],
  [`${pagePaths.MenuListWithOutlet}/*?`, MenuSelectorContainer],
  [`${pagePaths.MenuListWithOutletAndLocation}/*?`, MenuSelectorContainer],
  [`${pagePaths.MenuWithBarcode}/*?`, MenuSelectorContainer],
  [pagePaths.TableCheckInOutlet, TableCheckInContainer],
  [`${pagePaths.MenuProductsList}/*?`, Products],
  // One page: it stays as it is while the code of an article leaves its address.
  [`${pagePaths.ProductsListWithBarcode.replace(':barcode', ':barcode?')}/*?`, Products],
  [`${pagePaths.ProductDetails}/*?`, Product],
  [`${pagePaths.MenuProductDetails}/*?`, Product],
  [`${pagePaths.Cart}/*?`, Cart],
  [pagePaths.OrderHistory, OrderHistoryContainer],
  [pagePaths.OrderHistoryDetails, OrderHistoryDetailsContainer],
  [`${pagePaths.OrderSuccess}/*?`, Success],
  [`${pagePaths.OrderFail}/*?`, FailOrderContainer],
]

const Router = ({ facilities = noFacilities }: Partial<FacilitiesProps>) => {
  const isMenu = useModuleContext() === ModuleContext.MENU
  useBackNavigation()
  usePastCart()
  useTableNumberExpiry()
  return (
    <ModuleRoutes modulePath={isMenu ? menuModulePath : modulePath}>
      {pages.map(([path, Page]) => (
        <Route key={path} path={path}>
          <Page facilities={facilities} />
        </Route>
      ))}
    </ModuleRoutes>
  )
}

export default withReducer(
  'Order',
  orderReducer,
  keptFields,
)(withModuleContext(SERVICE.FACILITY, 'withFacilities', true)(Router))
