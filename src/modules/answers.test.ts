import type { GenericSchema } from 'valibot'
import { expect, test } from 'vitest'
import { findMisreadFields } from '@/helpers/answers/findMisreadFields'
import { listOf } from '@/helpers/answers/listOf'
import { createStay, createStays } from '@/modules/Accomodation/mockResponse/createStays'
import { StayItem, StaysAnswer } from '@/modules/Accomodation/types/StayItem'
import { categories } from '@/modules/Faq/mockResponse/categories'
import { FaqAnswer } from '@/modules/Faq/types/FaqCategoryItem'
import { allergens } from '@/modules/Order/mockResponse/allergenNames'
import { createMenus } from '@/modules/Order/mockResponse/createMenus'
import {
  createPendingOrders,
  createPlacedOrders,
  orderDraft,
} from '@/modules/Order/mockResponse/orders'
import { discountTiers, pickupSpots } from '@/modules/Order/mockResponse/places'
import { DiscountTier } from '@/modules/Order/types/DiscountTier'
import { OrderAllergen } from '@/modules/Order/types/MenuAllergen'
import { OrderDraft } from '@/modules/Order/types/OrderDraft'
import { OrderMenu } from '@/modules/Order/types/OrderMenu'
import { PendingOrder } from '@/modules/Order/types/PendingOrder'
import { PickupSpot } from '@/modules/Order/types/PickupSpot'
import { PlacedOrder } from '@/modules/Order/types/PlacedOrder'
import { createOffering } from '@/modules/Shop/mockResponse/createOffering'
import { createPickupSlots, createPickupSpots } from '@/modules/Shop/mockResponse/createPickup'
import { sampleOrders, orderDraft as shopOrderDraft } from '@/modules/Shop/mockResponse/orders'
import { OfferingAnswer } from '@/modules/Shop/types/FacilityMenu'
import { PickupSlotsAnswer, PickupSpotsAnswer } from '@/modules/Shop/types/PickupAnswers'
import { DraftAnswer } from '@/modules/Shop/types/ShopDraftOrder'
import { OrdersAnswer } from '@/modules/Shop/types/ShopOrder'
import { createCollection } from '@/modules/Stamps/mockResponse/createCollection'
import { StampCollection } from '@/modules/Stamps/types/StampCollection'
import { createCampusSurveys } from '@/modules/Surveys/mockResponse/campusSurveys'
import { SurveyAnswer, SurveysAnswer } from '@/modules/Surveys/types/SurveyItem'

const day = '2027-01-31'

/** What the app reads, and what the back end sends. */
const answers: Record<string, [description: GenericSchema, ...samples: unknown[]]> = {
  'questions and answers': [FaqAnswer, { categories }],
  menus: [listOf(OrderMenu), createMenus('rivage-campus', day)],
  allergens: [listOf(OrderAllergen), allergens],
  'places to pick up food': [listOf(PickupSpot), pickupSpots],
  'discount tiers': [listOf(DiscountTier), discountTiers],
  'the price of an order': [OrderDraft, orderDraft],
  orders: [listOf(PlacedOrder), createPlacedOrders()],
  'open orders': [listOf(PendingOrder), createPendingOrders()],
  'the offering of the shop': [OfferingAnswer, createOffering('le-ponton', day)],
  'places of the shop': [PickupSpotsAnswer, createPickupSpots('le-ponton')],
  'times of the shop': [PickupSlotsAnswer, createPickupSlots('le-ponton', 'counter', day)],
  'the price of an order of the shop': [DraftAnswer, shopOrderDraft],
  'orders of the shop': [OrdersAnswer, { orders: sampleOrders }],
  surveys: [SurveysAnswer, createCampusSurveys()],
  'the questions of a survey': [SurveyAnswer, ...createCampusSurveys()],
  stays: [StaysAnswer, { stays: createStays() }],
  'the details of a stay': [StayItem, createStay()],
  'the card of stamps': [StampCollection, createCollection(7)],
}

test.for(Object.entries(answers))('%s are read as they are sent', ([, answer]) => {
  expect(findMisreadFields(...answer)).toEqual([])
})
