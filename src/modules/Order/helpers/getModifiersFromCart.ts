import type { OrderCartItemModifier } from '../types/OrderCart'
import type { SelectedModifier } from '../types/SelectedModifier'

/** What was chosen for a line of the cart. */
export const getModifiersFromCart = (modifiers: OrderCartItemModifier[] = []): SelectedModifier[] =>
  modifiers.map(({ modifierId, displayText, values }) => ({
    modifierId,
    displayText,
    itemIds: values.map(({ valueId }) => String(valueId)),
    itemQuantities: Object.fromEntries(values.map(({ valueId, quantity }) => [valueId, quantity])),
  }))
