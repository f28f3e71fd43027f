/*
 * Pairs the schemas of seven answers with mock responses and hands them to `testAnswers`, under
 * names that tell them apart. Where the back end answers with a list, the schema of one entry is
 * wrapped in `listOf`; the price of an order is a single object and stands bare. A mock and its
 * schema have to change together.
 */
import { listOf } from '@/helpers/answers/listOf'
import { testAnswers } from '@/helpers/answers/testAnswers'
import { allergens } from '../mockResponse/allergenNames'
import { createMenus } from '../mockResponse/createMenus'
import { createPendingOrders, createPlacedOrders, orderDraft } from '../mockResponse/orders'
import { discountTiers, pickupSpots } from '../mockResponse/places'
import { DiscountTier } from './DiscountTier'
import { OrderAllergen } from './MenuAllergen'
import { OrderDraft } from './OrderDraft'
import { OrderMenu } from './OrderMenu'
import { PendingOrder } from './PendingOrder'
import { PickupSpot } from './PickupSpot'
import { PlacedOrder } from './PlacedOrder'

/**
 * Fixed, so that the day handed to `createMenus` doesn't depend on when the test runs.
 */
const day = '2027-01-31'

testAnswers({
  menus: [listOf(OrderMenu), createMenus('rivage-campus', day)],
  allergens: [listOf(OrderAllergen), allergens],
  'places to pick up food': [listOf(PickupSpot), pickupSpots],
  'discount tiers': [listOf(DiscountTier), discountTiers],
  'the price of an order': [OrderDraft, orderDraft],
  orders: [listOf(PlacedOrder), createPlacedOrders()],
  'open orders': [listOf(PendingOrder), createPendingOrders()],
})
