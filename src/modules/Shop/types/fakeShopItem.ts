/*
 * Builds complete menu items, options and groups for tests from plain defaults. The given fields
 * are spread last and win, even where one is explicitly undefined. The spread is shallow: a list
 * that is passed in replaces the default one as a whole.
 */
import type { ShopMenuItem, ShopModifierGroup, ShopModifierOption } from './ShopMenu'

/** For tests: a dish of which only that is known which matters. */
export const fakeShopItem = (fields: Partial<ShopMenuItem> = {}): ShopMenuItem => ({
  id: 'soup',
  menuItemId: 'soup',
  menuId: '7',
  facilityId: 'canteen',
  strDate: '2999-01-01',
  moment: 'lunch',
  pickupSpotReferenceId: '',
  name: 'Soup',
  description: '',
  ingredients: '',
  portionSize: '',
  category: '',
  consumerPrice: 10,
  isOrderable: true,
  allergens: [],
  nutritionFacts: [],
  thumbnailUrl: '',
  mainImgUrl: '',
  modifiers: [],
  ...fields,
})

/**
 * Costs nothing extra, and may be left out since minQty is 0.
 */
export const fakeShopOption = (fields: Partial<ShopModifierOption> = {}): ShopModifierOption => ({
  id: '62',
  sourceSystemKey: '',
  name: 'Onion',
  price: 0,
  allergens: [],
  nutritionFacts: [],
  minQty: 0,
  maxQty: 99,
  ...fields,
})

/**
 * Has no options of its own; a test passes them in, for instance from fakeShopOption. As it
 * stands, nothing has to be chosen.
 */
export const fakeShopGroup = (fields: Partial<ShopModifierGroup> = {}): ShopModifierGroup => ({
  id: 6,
  sourceSystemKey: '',
  groupName: 'Extras',
  isRequired: false,
  selectionLimit: 9,
  multiple: true,
  type: 'qtySelector',
  options: [],
  ...fields,
})
