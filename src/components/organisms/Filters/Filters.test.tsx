/*
 * Checks in a real browser how choices in filters become a filtering. Except for the single
 * dialog, the tests render a page that hands each new filtering to a spy and then keeps it, so
 * they can check both what is reported and what is shown afterwards. Filters on the page and the
 * single dialog report at once, the common dialog on Confirm or Reset. The spy is shared and has
 * to be cleared before each test.
 */
import '@/components/styles/global.css'
import { useState } from 'react'
import { beforeEach, expect, test, vi } from 'vitest'
import { page as browser, userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { FilterButton } from './FilterButton'
import type { FilterDefinition } from './FilterDefinition'
import { FilterDialog, type FilterDialogProps } from './FilterDialog'
import { FilterDisplayType } from './FilterDisplayType'
import type { Filtering } from './Filtering'
import { FilterPosition } from './FilterPosition'
import { Filters } from './Filters'
import { useFilters } from './useFilters'

const toOptions = (...values: string[]) => values.map(value => ({ value, label: value }))
/**
 * Spread into a filter, this decides where it stands. No list is filtered here, so apply gives no
 * ids.
 */
const inModal = { position: FilterPosition.ALWAYS_IN_MODAL, apply: () => [] }
const onPage = { apply: () => [] }

const day: FilterDefinition = {
  ...onPage,
  id: 'day',
  displayType: FilterDisplayType.CALENDAR,
  options: toOptions('today'),
}
const state: FilterDefinition = {
  ...onPage,
  id: 'state',
  displayType: FilterDisplayType.EXPANDED,
  options: toOptions('open', 'closed'),
}
/**
 * It has a default, so a reset leaves 'any' chosen here, but nothing in topics.
 */
const moment: FilterDefinition = {
  ...inModal,
  id: 'moment',
  displayType: FilterDisplayType.EXPANDED,
  options: [{ value: 'any', label: 'any', default: true }, ...toOptions('lunch', 'dinner')],
}
const topics: FilterDefinition = {
  ...inModal,
  id: 'topics',
  displayType: FilterDisplayType.CHECKBOX_GROUP,
  multiple: true,
  options: [
    ...toOptions('yoga', 'running').map(option => ({ ...option, group: 'Sports' })),
    { value: 'chess', label: 'chess' },
  ],
}

const handleChange = vi.fn<(filtering: Filtering) => void>()

/**
 * Feeds each new filtering back in, so a second action starts from the result of the first.
 */
const Page = ({ filters, initial }: { filters: FilterDefinition[]; initial: Filtering }) => {
  const [isModalOpen, setModalState] = useState(false)
  const [filtering, setFiltering] = useState(initial)
  return (
    <>
      <FilterButton label="Filters" onClick={() => setModalState(true)} />
      <Filters
        filters={filters}
        filtering={filtering}
        isModalOpen={isModalOpen}
        setModalState={setModalState}
        handleChange={next => {
          handleChange(next)
          setFiltering(next)
        }}
      />
    </>
  )
}

const show = async (filters: FilterDefinition[], initial: Filtering = {}) => {
  const page = await render(<Page filters={filters} initial={initial} />)
  // With exact the case counts too: the option 'lunch' is found as 'Lunch', the way its button
  // shows it.
  const click = (name: string) => page.getByRole('button', { name, exact: true }).click()
  return { page, click }
}

beforeEach(async () => {
  handleChange.mockClear()
  // The size of a phone, below the 992 pixels from which MODAL_ON_MOBILE filters stand on the
  // page.
  await browser.viewport(375, 667)
})

test('the dialog changes nothing until it is confirmed', async () => {
  const { page, click } = await show([moment, topics], { state: { open: true } })
  await click('Filters')
  await click('Lunch')
  // Escape throws the choice away: when the dialog opens again, Lunch is not pressed.
  await userEvent.keyboard('{Escape}')
  await click('Filters')
  await expect.element(page.getByRole('button', { name: 'Lunch', pressed: false })).toBeVisible()
  expect(handleChange).not.toHaveBeenCalled()

  await click('Dinner')
  await page.getByLabelText('yoga').click()
  await page.getByLabelText('running').click()
  await page.getByLabelText('yoga').click()
  await click('Confirm')
  // Yoga was ticked and unticked, which leaves it as false and not absent; both count as not
  // selected. The entry for state is carried over although no filter with that id is given.
  expect(handleChange).toHaveBeenCalledExactlyOnceWith({
    state: { open: true },
    moment: { dinner: true },
    topics: { yoga: false, running: true },
  })
  await expect.element(page.getByRole('dialog')).not.toBeInTheDocument()
})

test('a reset takes the dialog back to its defaults, at once, and keeps it open', async () => {
  // None of its options makes sense, so it is not shown, yet the reset must clear its 'soup' as
  // well.
  const hidden = { ...moment, id: 'dish', options: [], getApplicableOptions: () => [] }
  const { page, click } = await show([state, moment, topics, hidden], {
    state: { open: true },
    moment: { lunch: true },
    topics: { yoga: true },
    dish: { soup: true },
  })
  await click('Filters')
  await page.getByLabelText('running').click()
  await click('Reset')
  // The reset is reported without Confirm. It covers the filters of the dialog and leaves state,
  // which stands on the page. The tick at running was not confirmed and is dropped too.
  expect(handleChange).toHaveBeenCalledExactlyOnceWith({
    state: { open: true },
    moment: { any: true },
    topics: {},
    dish: {},
  })
  await expect.element(page.getByLabelText('running')).not.toBeChecked()
  await expect.element(page.getByLabelText('yoga')).not.toBeChecked()
})

test('a filter on the page counts at once, and the others stay', async () => {
  const { click } = await show([day, state], { day: { today: true } })
  // No filter belongs in the dialog, so this click must put nothing in the way of Closed on the
  // page.
  await click('Filters')
  await click('Closed')
  expect(handleChange).toHaveBeenLastCalledWith({ day: { today: true }, state: { closed: true } })
})

const Chooser = ({ filter }: Pick<FilterDialogProps, 'filter'>) => {
  const [isOpen, setIsOpen] = useState(true)
  // Stays as it is, so the test looks at what is reported. It has no entry for moment, so the
  // dialog marks the default, 'any'.
  const filtering = { state: { open: true } }
  const { handleFilterChange } = useFilters({ filters: [filter, state], filtering, handleChange })
  return (
    <FilterDialog
      filter={filter}
      filtering={filtering}
      isOpen={isOpen}
      onDismiss={() => setIsOpen(false)}
      handleChange={handleFilterChange}
    />
  )
}

test('a filter without a place on the page is set at once, from a dialog of its own', async () => {
  // FilterDialog needs a name for its title, which moment lacks.
  const hidden = { ...moment, name: 'Moment', position: FilterPosition.INVISIBLE }
  const page = await render(<Chooser filter={hidden} />)
  const option = (name: string) => page.getByRole('button', { name })
  await expect.element(option('any')).toHaveAttribute('aria-pressed', 'true')
  await option('dinner').click()
  expect(handleChange).toHaveBeenCalledExactlyOnceWith({
    state: { open: true },
    moment: { dinner: true },
  })
  await expect.element(page.getByRole('dialog')).not.toBeInTheDocument()
})

test('a day from the calendar stands on its button', async () => {
  // Months count from 0, so minDate is 1 February 2023. The chosen day is none of the options, so
  // the calendar button shows it, as a Friday.
  const { page, click } = await show([{ ...day, minDate: new Date(2023, 1, 1) }, state], {
    day: { '2023-02-10': true },
    state: { open: true },
  })
  await click('Fri, 02/10/2023')
  await click('February 14, 2023')
  expect(handleChange).toHaveBeenCalledExactlyOnceWith({
    day: { '2023-02-14': true },
    state: { open: true },
  })
  await expect.element(page.getByRole('button', { name: 'Tue, 02/14/2023' })).toBeVisible()
  await click('Today')
  // The value 'today' is an option with a button of its own, so the calendar button goes back to
  // its label and has no text.
  await expect.element(page.getByRole('button', { name: 'Calendar' })).toHaveTextContent('')
})

test('a slider says its value while it moves', async () => {
  const calories: FilterDefinition = {
    ...onPage,
    id: 'calories',
    name: 'Max calories',
    displayType: FilterDisplayType.RANGE,
    defaultValue: 2000,
    max: 2000,
    unit: 'kcal',
  }
  // Nothing is chosen yet, so the title takes 2000 from defaultValue.
  const { page } = await show([calories])
  await expect.element(page.getByText('Max calories: 2000 kcal')).toBeVisible()
  await page.getByRole('slider', { name: 'Max calories' }).fill('800')
  await expect.element(page.getByText('Max calories: 800 kcal')).toBeVisible()
})

test('a drop-down shows its default until something else is chosen', async () => {
  // onPage has no position, so the one from moment must be overwritten by hand. Without a display
  // type the filter is a drop-down.
  const { page } = await show([
    { ...moment, ...onPage, position: undefined, displayType: undefined, name: 'Moment' },
  ])
  const select = page.getByRole('combobox', { name: 'Moment' })
  await expect.element(select).toHaveDisplayValue('any')
  await userEvent.selectOptions(select, 'dinner')
  expect(handleChange).toHaveBeenCalledExactlyOnceWith({ moment: { dinner: true } })
})

// The button Closed tells whether the filter is on the page. 991 and 992 pixels are the two sides
// of the limit for MODAL_ON_MOBILE.
test.each<[what: string, change: Partial<FilterDefinition>, width: number, isShown: boolean]>([
  ['a filter for the page', {}, 375, true],
  ['an invisible filter', { position: FilterPosition.INVISIBLE }, 1200, false],
  ['a filter for wide pages on a phone', { position: FilterPosition.MODAL_ON_MOBILE }, 991, false],
  ['a filter for wide pages on one', { position: FilterPosition.MODAL_ON_MOBILE }, 992, true],
  ['a filter without an option that makes sense', { getApplicableOptions: () => [] }, 375, false],
])('%s', async (_, change, width, isShown) => {
  await browser.viewport(width, 667)
  const { page } = await show([{ ...state, ...change }])
  expect(page.getByRole('button', { name: 'Closed' }).elements()).toHaveLength(isShown ? 1 : 0)
})
