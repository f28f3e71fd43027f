/*
 * Pairs answer schemas of the shop with the mock responses that they have to accept, and hands the
 * pairs to testAnswers under readable names. A schema and its mock therefore have to change
 * together.
 */
import { testAnswers } from '@/helpers/answers/testAnswers'
import { createOffering } from '../mockResponse/createOffering'
import { createPickupSlots, createPickupSpots } from '../mockResponse/createPickup'
import { orderDraft, sampleOrders } from '../mockResponse/orders'
import { OfferingAnswer } from './FacilityMenu'
import { PickupSlotsAnswer, PickupSpotsAnswer } from './PickupAnswers'
import { DraftAnswer } from './ShopDraftOrder'
import { OrdersAnswer } from './ShopOrder'

/**
 * A date without a time is read as midnight UTC, so new Date(day) below is the same moment in
 * every time zone.
 */
const day = '2027-01-31'

testAnswers({
  'the offering of the shop': [OfferingAnswer, createOffering('tarrin-mess-hall', day)],
  'places of the shop': [PickupSpotsAnswer, createPickupSpots('tarrin-mess-hall')],
  'times of the shop': [
    PickupSlotsAnswer,
    createPickupSlots('tarrin-mess-hall', 'counter', day, new Date(day)),
  ],
  'the price of an order of the shop': [DraftAnswer, orderDraft],
  'orders of the shop': [OrdersAnswer, { orders: sampleOrders }],
})
