/*
 * Checks three things about allergens: which ones the chosen options add to a portion, which ones
 * a listed dish is said to contain, and how a user's own selection is kept on the device. The raw
 * data goes through the schema of a menu item first, so the tests also cover how incomplete data
 * is read.
 */
import { parse } from 'valibot'
import { beforeEach, expect, test } from 'vitest'
import { nobody, provideFakeCore } from '@/helpers/core/provideFakeCore'
import { configureStore, store } from '@/helpers/store/store'
import type { AppAction } from '@/helpers/store/types'
import type { ChosenModifier } from '../types/DishChoice'
import { fakePortion } from '../types/fakePortion'
import { OrderMenuItem } from '../types/OrderMenuItem'
import { getOptionAllergens } from './getOptionAllergens'
import { mapToListModel } from './mapToListModel'
import { cacheSelectedAllergens, getAllergensFromCache } from './selectedAllergens'

/**
 * Signing in changes nothing but the contact id, which is enough to make the store's user a
 * different person.
 */
const coreReducer = (state = nobody, action: AppAction) =>
  action.type === 'LOGGED_IN'
    ? { ...state, user: { ...state.user, contactId: action.username } }
    : state

// The fake core is provided before the store is configured, and the storage is emptied so that no
// selection is left from the test before.
beforeEach(() => {
  localStorage.clear()
  provideFakeCore({ coreReducer })
  configureStore()
})

const has = (...ids: string[]) => ids.map(id => ({ id, name: id, contains: true }))
const isFreeOf = (...ids: string[]) => ids.map(id => ({ id, name: id, contains: false }))

const choose = (...ids: number[]): ChosenModifier[] => [
  {
    modifierId: 1,
    values: ids.map(valueId => ({ valueId, quantity: 1, isFirstSelected: false })),
  },
]

// The columns are the portion's own allergens, those of options 2 and 3, the chosen options and
// the expected ids. With Nuts in the portion, and Nuts and Milk in option 2, only Milk is new.
test.for([
  ['what the portion is free of', isFreeOf('Nuts'), has('Nuts'), [], [2], ['Nuts']],
  ['what another option is free of', [], has('Nuts'), isFreeOf('Nuts'), [2, 3], ['Nuts']],
  ['a kind twice', [], has('Nuts'), has('Nuts', 'Milk'), [2, 3], ['Nuts', 'Milk']],
  ['what is there anyway', has('Nuts'), has('Nuts', 'Milk'), [], [2], ['Milk']],
  ['what is not chosen', [], has('Nuts'), has('Milk'), [3], ['Milk']],
  ['nothing at all', [], isFreeOf('Nuts'), [], [2], []],
] as const)('options that bring %s', ([, own, first, second, chosen, expected]) => {
  const portion = fakePortion({
    allergens: own,
    modifiers: [
      {
        id: 1,
        modifierItems: [
          { id: 2, allergens: first },
          { id: 3, allergens: second },
        ],
      },
    ],
  })
  const found = getOptionAllergens(portion, choose(...chosen))
  expect(found.map(({ id }) => id)).toEqual(expected)
})

/**
 * Gives one list for each listed dish: [] means that no dish is listed at all, while a dish
 * without allergens would give [[]].
 */
const listDish = (allergens: unknown, modifiers?: object[]) => {
  const portion = { portionId: 'm', isDefault: true, foodItemId: 1, uomId: 1, allergens, modifiers }
  const item = parse(OrderMenuItem, { menuItemId: 1, productPortions: [portion] })
  const section = { name: 'Soups', subSections: [], items: [item] }
  const dayParts = [{ name: 'Lunch', sections: [section] }]
  return mapToListModel({ id: 7, isOrderable: false, dayParts }).map(dish => dish.allergens)
}

test('what a recipe leaves unclear is taken to be in the dish', () => {
  expect(listDish([{ id: 'Milk', name: 'Milk' }, ...isFreeOf('Nuts')])).toEqual([['Milk']])
  expect(listDish([{ id: 'Milk', contains: null }])).toEqual([['Milk']])
  // Nobody could say what is in it.
  expect(listDish(null)).toEqual([])
  // An entry without an id is dropped, but one without a name still counts.
  expect(listDish([{ name: 'Milk' }, { id: 'Milk', name: null }])).toEqual([['Milk']])
  expect(listDish(['Milk'])).toEqual([['Milk']])
})

test('a dish contains what is in the options that it always comes with', () => {
  // Option 1 has a minimum of 1, so its Nuts are in every serving; option 2 can be left out, and
  // so its Eggs are not named.
  const modifierItems = [
    { id: 1, min: 1, allergens: has('Nuts') },
    { id: 2, allergens: has('Eggs') },
  ]
  expect(listDish(has('Milk'), [{ id: 1, modifierItems }])).toEqual([['Milk', 'Nuts']])
})

test.for(['', 'Milk', '{"Milk":true}', '[1]'])('%j kept on the device is no choice', kept => {
  localStorage.setItem('selected_allergens', kept)
  expect(getAllergensFromCache()).toEqual([])
  cacheSelectedAllergens(['Milk'])
  expect(getAllergensFromCache()).toEqual(['Milk'])
})

test('what one user of a device can’t eat is neither shown to the next one nor changed by them', () => {
  const signIn = (username: string) => store.dispatch({ type: 'LOGGED_IN', username })
  localStorage.setItem('selected_allergens', '["Nuts"]')
  signIn('ada')
  expect(getAllergensFromCache()).toEqual(['Nuts'])
  cacheSelectedAllergens(['Milk'])
  signIn('grace')
  // Grace has saved nothing yet, so she sees the selection kept under the plain key and not Ada's
  // Milk. Her empty selection then leaves Ada's as it was.
  expect(getAllergensFromCache()).toEqual(['Nuts'])
  cacheSelectedAllergens([])
  signIn('ada')
  expect(getAllergensFromCache()).toEqual(['Milk'])
})
