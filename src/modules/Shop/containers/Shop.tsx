/*
 * Routes the shop's pages and supplies what they share. The router sorts the facilities once
 * through useFavourites and hands the same result to the list, cart, success and product pages,
 * while the order pages read theirs through useOrders. The success and failed pages take their
 * outcome from the history state left by the navigation that led there, not from the address. The
 * default export wraps the router so that the shop's reducer and the facilities are there for it.
 */
import { useEffect, useMemo, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { Redirect, Route, useParams } from 'wouter'
import { useHistoryState } from 'wouter/use-browser-location'
import { useListSettings } from '@/components/templates/ListPage/useListSettings'
import { useCurrency } from '@/helpers/core/useCurrency'
import { formatDay } from '@/helpers/dates/formatDay'
import { APP_ERRORS } from '@/helpers/errors/appErrors'
import { SERVICE } from '@/helpers/modules/service'
import { withModuleContext } from '@/helpers/modules/withModuleContext'
import { decodePart } from '@/helpers/navigation/decodePart'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withOwnState } from '@/helpers/persistence/withOwnState'
import { withReducer } from '@/helpers/persistence/withReducer'
import { store } from '@/helpers/store/store'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { GenericErrorPage } from '@/modules/Core/context/GenericErrorPage'
import { noFacilities } from '@/modules/Facilities/api/noFacilities'
import { getOffering } from '../actions/getOffering'
import { ShopOrderDetails } from '../components/OrderDetails/ShopOrderDetails'
import { ShopOrdersList } from '../components/OrdersList/ShopOrdersList'
import { ShopFailedPage } from '../components/ResultPages/ShopFailedPage'
import { ShopSuccessPage } from '../components/ResultPages/ShopSuccessPage'
import { modulePath, pagePaths } from '../config'
import { isSeller } from '../helpers/isSeller'
import type { shopNoticeTexts } from '../helpers/shopNoticeTexts'
import { writePickup } from '../helpers/writePickup'
import { shopReducer } from '../reducers/shopReducer'
import { keptFields } from '../types/keptFields'
import { ShopNotice } from '../types/ShopNotice'
import type { ShopOrder } from '../types/ShopOrder'
import type { FacilitiesProps } from './FacilitiesProps'
import { ShopCartPageContainer } from './ShopCartPageContainer'
import { ShopProductDetailsContainer } from './ShopProductDetailsContainer'
import { ShopProductsListContainer } from './ShopProductsListContainer'
import { useOrders } from './useOrders'

const ShopFailedPageContainer = () => {
  const state = useHistoryState<{ news?: keyof typeof shopNoticeTexts } | null>()
  // Opened by its address alone, the page has no history state and falls back to the general
  // failure notice.
  return <ShopFailedPage news={state?.news ?? ShopNotice.FAILED} />
}

const ShopOrderDetailsContainer = () => {
  const id = decodePart(useParams().id ?? '')
  const currency = useCurrency()
  const { data, hasFailed, isAnswered, onRetry } = useOrders()
  const isShown = ({ orderId }: ShopOrder) => orderId === id
  // Searches the orders kept under every key of the store, not just those that useOrders returns.
  // That tells an order which is merely out of reach here from an id that nobody knows.
  const isKnown = useSelector(({ Shop }: RootState) =>
    Object.values(Shop?.orders ?? {}).some(orders => orders.some(isShown)),
  )
  const order = data?.find(isShown)
  // It is that of the site which the user has left.
  if (isAnswered && !order && isKnown) return <Redirect to={pagePaths.OrdersList} replace />
  // Both exits wait for isAnswered, so a request that is still running or has failed is not
  // mistaken for a missing order. The redirect above has to come first, or a known order would end
  // here as not found.
  if (isAnswered && !order) return <GenericErrorPage errors={[APP_ERRORS.NOT_FOUND]} />
  return <ShopOrderDetails order={{ data: order, hasFailed, onRetry }} currency={currency} />
}

const ShopOrdersListContainer = () => <ShopOrdersList orders={useOrders()} />

/** The address alone confirms nothing: whoever comes by it sees what was ordered. */
const ShopSuccessPageContainer = ({ facilities }: FacilitiesProps) => {
  const state = useHistoryState<{ news?: ShopNotice } | null>()
  // Another one may be confirmed while somebody still reads where to fetch this one.
  const [placed] = useState(() => store.getState().Shop?.placed)
  // The kitchen knows best: the answer to the last change may have got lost.
  const order = useOrders().data?.find(({ orderId }) => orderId === `${placed?.orderId}`)
  // Without a placed sub-cart there is no pickup text. Until the orders are loaded, or if this one
  // is not among them, writePickup gets no pickup date from the order and has only the sub-cart
  // and the facilities to go by.
  const pickup = placed?.subCart && writePickup(placed.subCart, facilities.data, order?.pickupDate)
  return state?.news === ShopNotice.PLACED ? (
    <ShopSuccessPage pickup={pickup} />
  ) : (
    <Redirect to={pagePaths.OrdersList} replace />
  )
}

/**
 * How many sellers have today's offering requested before anybody opens them.
 */
const fetchedAhead = 2

/** Puts first what the user looks at most, and has the first two ready when they are opened. */
const useFavourites = ({ data, ...fetching }: FacilitiesProps['facilities']) => {
  const dispatch = useDispatch<AppDispatch>()
  // The order changes with the next visit, not under the user's eyes.
  const [views] = useState(() => store.getState().Shop?.facilityViews ?? {})
  // toSorted leaves the incoming array untouched and keeps the given order among equals; a
  // facility without a count is taken as 0. With a, b, c and the views b: 3, c: 1 the result is b,
  // c, a.
  const sorted = useMemo(
    () => data?.toSorted((a, b) => (views[b.id] ?? 0) - (views[a.id] ?? 0)),
    [data, views],
  )
  // Filtering comes before the cut, so a much viewed facility that is no seller does not use up
  // one of the places.
  const first = sorted?.filter(isSeller).slice(0, fetchedAhead) ?? []
  // The array is new on each render and would restart the effect each time. As text it stays equal
  // while the same ids come in the same order.
  const wanted = JSON.stringify(first.map(({ id }) => id))
  useEffect(() => {
    const ids: string[] = JSON.parse(wanted)
    for (const facilityId of ids) {
      dispatch(getOffering({ facilityId, menuDate: formatDay(new Date()) }))
    }
  }, [dispatch, wanted])
  return { data: sorted, ...fetching }
}

/**
 * Made once, outside the router: a component created during render would be a new type each time,
 * and React would remount the cart page and drop its state.
 */
const withCart = withOwnState('Shop')
const Cart = withCart(ShopCartPageContainer)

const ShopRouter = ({ facilities = noFacilities }: Partial<FacilitiesProps>) => {
  // Called here and not in the list page, so that state held by the hook outlives a visit to
  // another route.
  const listSettings = useListSettings()
  const sorted = useFavourites(facilities)
  return (
    <ModuleRoutes modulePath={modulePath}>
      <Route path={pagePaths.Module}>
        <Redirect to={pagePaths.ProductsList} replace />
      </Route>
      <Route path={pagePaths.ProductsList}>
        <ShopProductsListContainer facilities={sorted} {...listSettings} />
      </Route>
      <Route path={pagePaths.Cart}>
        <Cart facilities={sorted} />
      </Route>
      <Route path={pagePaths.OrderSuccess}>
        <ShopSuccessPageContainer facilities={sorted} />
      </Route>
      <Route path={pagePaths.OrderFailed} component={ShopFailedPageContainer} />
      <Route path={pagePaths.OrdersList} component={ShopOrdersListContainer} />
      <Route path={pagePaths.OrderDetails} component={ShopOrderDetailsContainer} />
      <Route path={pagePaths.ProductDetails}>
        <ShopProductDetailsContainer facilities={sorted} />
      </Route>
    </ModuleRoutes>
  )
}

/**
 * The key 'Shop' has to match the one under which the selectors read the state.
 */
export default withReducer(
  'Shop',
  shopReducer,
  keptFields,
)(withModuleContext(SERVICE.FACILITY, 'withFacilities', true)(ShopRouter))
