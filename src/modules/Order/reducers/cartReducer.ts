/*
 * Applies what is done with the cart to the order state. Once there is a cart, an action goes
 * through one switch for the lines and one for the choices around them, and each hands back the
 * very object it got when the action is not its own. The main reducer compares both by identity to
 * leave the state untouched, then puts the result in place; a cart without lines is dropped there,
 * while its kitchen instructions wait for the next cart at that facility.
 */
import { mergeCartItemsDuplicates } from '../helpers/cart/mergeCartItemsDuplicates'
import { noPlace } from '../helpers/cart/noPlace'
import type {
  CartAction,
  CartChoiceAction,
  CartLinesAction,
  WholeCartAction,
} from '../types/OrderAction'
import type { OrderCart, OrderCartItem } from '../types/OrderCart'
import type { KitchenNote, OrderState } from '../types/OrderState'

/** The line whose quantity has changed goes to the end. */
const changeQuantity = (lines: OrderCartItem[], id: string, change: number) => [
  ...lines.filter(line => line.id !== id),
  ...lines
    .filter(line => line.id === id)
    .map(line => ({ ...line, quantity: line.quantity + change }))
    .filter(({ quantity }) => quantity > 0),
]

/**
 * The default has to return `lines` itself: a copy would make actions that mean nothing to the
 * cart look like changes.
 */
const changeLines = (lines: OrderCartItem[], action: CartAction) => {
  switch (action.type) {
    case 'CART_ITEM_ADDED':
      return [...lines, action.menuItem]
    case 'CART_ITEM_UPDATED':
      return lines.map(line => (line.id === action.menuItem.id ? action.menuItem : line))
    case 'CART_ITEMS_REMOVED':
      return lines.filter(({ id }) => !action.menuItemsIds.includes(id))
    case 'CART_ITEM_QUANTITY_INCREASED':
      return changeQuantity(lines, action.menuItemId, 1)
    case 'CART_ITEM_QUANTITY_DECREASED':
      return changeQuantity(lines, action.menuItemId, -1)
    case 'CART_DUPLICATES_MERGED':
      return mergeCartItemsDuplicates(lines)
    // No lines are left, so `putCart` drops the cart, but unlike `CART_CLEANED` it keeps the note
    // for the kitchen.
    case 'CART_EXPIRED':
      return []
    default:
      // Whoever adds an action has to say here what it does.
      action satisfies CartChoiceAction | WholeCartAction
      return lines
  }
}

const changeChoices = (cart: OrderCart, action: CartAction): OrderCart => {
  switch (action.type) {
    case 'SET_PICKUP_INFORMATION':
      return {
        ...cart,
        pickupInformation: { ...cart.pickupInformation, ...action.pickupInformation },
      }
    case 'FULFILLMENT_TYPE_SET':
      // Places and times are those of one way to get an order.
      return {
        ...cart,
        selectedFulfillmentType: action.fulfillmentType,
        table: action.table,
        pickupInformation: { ...cart.pickupInformation, ...noPlace },
      }
    case 'PAYMENT_CHOSEN':
      return { ...cart, paymentMethod: action.paymentMethod }
    case 'SET_ORDERING_AVAILABILITY': {
      const { trackingId, orderingEnabled } = action
      const pickupInformation = { ...cart.pickupInformation, ...action.pickupInformation }
      // An answer meant for a cart that was replaced or renewed since must not touch this one.
      const isCurrent = trackingId === cart.submissionTrackingId
      return isCurrent ? { ...cart, orderingEnabled, pickupInformation } : cart
    }
    default:
      action satisfies CartLinesAction | WholeCartAction
      return cart
  }
}

/**
 * Without a cart nothing passes the filter, so clearing an empty cart forgets the notes of all
 * facilities.
 */
const getNotesOfOthers = ({ kitchenNote = [] }: OrderState, cart?: OrderCart) =>
  kitchenNote.filter(({ facilityId }) => cart && facilityId !== cart.facilityId)

/** Whatever takes the last line takes the cart and its draft; only the first one brings a cart. */
const putCart = (state: OrderState, cart: OrderCart): OrderState => {
  if (cart.menuPortionItems.length > 0) return { ...state, cart }
  const { facilityId, pickupInformation } = cart
  const instructions = pickupInformation?.pickupInstructions
  const notes = getNotesOfOthers(state, cart)
  // The former note of this facility is filtered out first, so it never has two; without
  // instructions none is left.
  const kitchenNote = instructions ? [...notes, { facilityId, instructions }] : notes
  return { ...state, cart: undefined, draft: undefined, kitchenNote }
}

/** Who takes out one dish to have another one is still allergic. */
const addNote = (cart: OrderCart, notes: KitchenNote[] = []): OrderCart => {
  const note = notes.find(({ facilityId }) => facilityId === cart.facilityId)
  return note ? { ...cart, pickupInformation: { pickupInstructions: note.instructions } } : cart
}

export const cartReducer = (state: OrderState, action: CartAction): OrderState => {
  const { cart } = state
  if (action.type === 'CART_INITIALIZED') {
    const { draft, hasCartExpired, ...others } = state
    const kitchenNote = getNotesOfOthers(state, action.cart)
    // `addNote` reads the notes of the old state, as the one it looks for is already missing from
    // `kitchenNote`.
    return putCart({ ...others, kitchenNote }, addNote(action.cart, state.kitchenNote))
  }
  if (action.type === 'CART_CLEANED') {
    const kitchenNote = getNotesOfOthers(state, cart)
    return { ...state, cart: undefined, draft: undefined, kitchenNote }
  }
  if (!cart) return state
  const { menuPortionItems: lines } = cart
  const menuPortionItems = changeLines(lines, action)
  const chosen = changeChoices(cart, action)
  // All other actions of the app pass by here, too.
  if (menuPortionItems === lines && chosen === cart) return state
  // The flag is true only after an expiry: the next change that gets here sets it back to
  // undefined.
  const hasCartExpired = action.type === 'CART_EXPIRED' || undefined
  return putCart({ ...state, hasCartExpired }, { ...chosen, menuPortionItems })
}
