/*
 * Follows a modifier group from its rows to a changed selection and its validation. Groups are
 * parsed by the real schema, so defaults for omitted fields are part of what is tested. The small
 * builders below make a group, its rows and a selection; the tests then vary limits and
 * quantities.
 */
import { parse } from 'valibot'
import { expect, test } from 'vitest'
import type { ChosenModifier } from '../types/DishChoice'
import { MenuModifier } from '../types/MenuModifier'
import { changeSelection } from './changeSelection'
import { getModifierItems } from './getModifierItems'
import { validateModifiers } from './validateModifiers'

/**
 * The given fields come last and replace the defaults. An item of undefined falls back to a
 * maximum of 1, whereas an empty object leaves the maximum to the schema.
 */
const createGroup = (fields: object, item: object = { max: 1 }) =>
  parse(MenuModifier, {
    id: 1,
    name: 'Sides',
    selectionLimit: 1,
    modifierItems: ['Chips', 'Salad', 'Rice'].map((name, index) => ({
      id: index + 1,
      name,
      ...item,
    })),
    ...fields,
  })

const label = (key: string) => key
const show = (group: MenuModifier, selectedModifiers: ChosenModifier[] = []) =>
  getModifierItems(group, { selectedModifiers, label, languageCode: 'en-US', currency: 'EUR' })
/**
 * Number-like keys are listed in ascending order, so the lowest id is marked as first selected,
 * however the object is written.
 */
const choose = (quantities: Record<string, number>, modifierId = 1): ChosenModifier[] => [
  {
    modifierId,
    values: Object.entries(quantities).map(([id, quantity], index) => ({
      valueId: Number(id),
      quantity,
      isFirstSelected: index === 0,
    })),
  },
]

// A radio needs a required group, so the optional one gets quantities. A maximum of 2 for each
// option rules out checkboxes.
test.for([
  ['one that is required', { isRequired: true }, undefined, 'radio'],
  ['an optional one', {}, undefined, 'quantity'],
  ['several', { selectionLimit: 3 }, undefined, 'checkbox'],
  ['several of a kind', { selectionLimit: 3 }, { max: 2 }, 'quantity'],
] as const)('%s is chosen by its kind of control', ([, group, item, control]) => {
  expect(show(createGroup(group, item)).map(row => row.control?.type)).toEqual(
    Array(3).fill(control),
  )
})

test('a full group takes no further option', () => {
  // Two of two are taken: the chosen rows stay enabled, so that they can be unticked, and only
  // Rice is blocked.
  const rows = show(createGroup({ selectionLimit: 3, max: 2 }), choose({ 1: 1, 2: 1 }))
  expect(rows.map(({ disabled }) => disabled)).toEqual([false, false, true])
})

// The totals are 2, 3, 4, 2 and 2. At 3 the group is neither at its minimum nor full, so the
// option's own bounds hold. In the fourth case 2 is both limits, and being full decides.
test.for([
  ['at the least', { min: 2, max: 4 }, { 1: 2 }, { min: 2, max: undefined }],
  ['in between', { min: 2, max: 4 }, { 1: 2, 2: 1 }, { min: 0, max: undefined }],
  ['at the most', { min: 2, max: 4 }, { 1: 2, 2: 2 }, { min: 0, max: 2 }],
  ['where exactly so many are wanted', { min: 2, max: 2 }, { 1: 2 }, { min: 0, max: 2 }],
  ['without limits', {}, { 1: 2 }, { min: 0, max: undefined }],
] as const)('%s, quantities have bounds', ([, limits, chosen, bounds]) => {
  // The first row is option 1, which has 2 units in each case.
  const [row] = show(createGroup(limits, {}), choose(chosen))
  expect(row?.control?.props).toMatchObject({ value: 2, ...bounds })
})

test('what is chosen as a first side is not ticked as the second', () => {
  // Both groups have options 1 to 3, so a lookup by option id alone would tick Chips here too.
  const second = createGroup({ id: 2, isRequired: true })
  const rows = show(second, choose({ 1: 1 }))
  expect(rows.map(({ control }) => control?.props)).toMatchObject(Array(3).fill({ checked: false }))
})

test('the option that was chosen first stays first, whatever comes and goes after it', () => {
  const group = createGroup({ selectionLimit: 3 }, {})
  const [chips, salad, rice] = show(group)
  // Quantities go by position; 0 or a missing one leaves the row out, so rows(0, 1) holds Salad
  // alone.
  const rows = (...quantities: number[]) =>
    [chips, salad, rice].flatMap((row, index) => {
      const quantity = quantities[index]
      return row && quantity ? [{ ...row, quantity }] : []
    })
  const getIds = (chosen?: ChosenModifier) => chosen?.values.map(({ valueId }) => valueId)
  // Group 8 is there before and group 9 is added after, which shows that group 1 keeps its place
  // between them.
  const first = changeSelection(choose({ 9: 1 }, 8), group, rows(0, 1))
  // Chips come second although they stand first in the menu: the values keep the order of
  // choosing, while the text follows the order of the rows.
  const second = changeSelection([...first, ...choose({ 9: 1 }, 9)], group, rows(2, 1))
  expect(second.map(({ modifierId }) => modifierId)).toEqual([8, 1, 9])
  expect(second[1]).toMatchObject({
    values: [
      { valueId: 2, quantity: 1, isFirstSelected: true },
      { valueId: 1, quantity: 2, isFirstSelected: false },
    ],
    displayText: 'Sides: Chips: 2; Salad: 1;',
  })
  // Salad, the first choice, goes away and Chips remain.
  const third = changeSelection(second, group, rows(2))
  expect(getIds(third[1])).toEqual([1])
  // An emptied group keeps its entry, with no values and no text.
  expect(changeSelection(third, group, [])[1]).toMatchObject({ values: [], displayText: '' })
})

test('a group says how much of it is missing', () => {
  // One unit is chosen. That meets a minimum of 1; for 3, the message names the whole minimum,
  // under the id of the group.
  const validate = (min: number) =>
    validateModifiers([createGroup({ min })], choose({ 1: 1 }), label)
  expect(validate(1)).toEqual({})
  expect(validate(3)).toEqual({ 1: 'Ref: you have to add at least 3 Ref: ingredients' })
})
