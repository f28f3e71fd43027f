/*
 * Shows the filters on a page, in their dialog and one on its own, with samples of the display
 * types. Small components around them hold the state that a page would: what is chosen, starting
 * from the defaults, and whether the dialog is open. Filters hands over a whole new filtering,
 * while the single dialog reports one value, which useFilters turns into a filtering.
 */
import { useState } from 'react'
import { Button } from '@/components/atoms/Button/Button'
import { VeganIcon } from '@/components/atoms/Icons/VeganIcon'
import { useToggle } from '@/components/hooks/useToggle'
import { FilterButton } from './FilterButton'
import type { FilterDefinition } from './FilterDefinition'
import { FilterDialog } from './FilterDialog'
import { FilterDisplayType } from './FilterDisplayType'
import { type Filtering, getSelectedValues } from './Filtering'
import { FilterPosition } from './FilterPosition'
import { Filters } from './Filters'
import { getDefaultFiltering } from './getDefaultFiltering'
import { useFilters } from './useFilters'

/**
 * There is no list here to filter, so no ids need to pass.
 */
const apply = () => []

/**
 * No position is given, so these stand on the page. They show the calendar, the buttons and, for
 * CONDENSED, the drop-down.
 */
const onPage: FilterDefinition[] = [
  {
    id: 'date',
    name: 'Date',
    displayType: FilterDisplayType.CALENDAR,
    options: [
      { value: 'all', label: 'all dates', default: true },
      { value: '2023-02-10', label: 'today' },
      { value: '2023-02-11', label: 'tomorrow' },
    ],
    apply,
  },
  {
    id: 'interest',
    name: 'Interest',
    displayType: FilterDisplayType.EXPANDED,
    options: [
      { value: 'all', label: 'All events', default: true },
      { value: 'mine', label: 'My selection' },
    ],
    apply,
  },
  {
    id: 'category',
    name: 'Category',
    displayType: FilterDisplayType.CONDENSED,
    options: [
      { value: 'all', label: 'All', default: true },
      { value: 'soup', label: 'Soups' },
      { value: 'main', label: 'Main dishes' },
    ],
    apply,
  },
]

/**
 * The position is added to all of them at the end, which takes them off the page and into the
 * dialog. The slider's default is its maximum, 1000, so it starts at the end that is labelled
 * 1000+.
 */
const inDialog: FilterDefinition[] = [
  {
    id: 'calories',
    name: 'Max calories',
    displayType: FilterDisplayType.RANGE,
    defaultValue: 1000,
    min: 0,
    max: 1000,
    customMaxLabel: '1000+',
    unit: 'kcal',
    apply,
  },
  {
    id: 'moment',
    name: 'Moment',
    displayType: FilterDisplayType.EXPANDED,
    options: ['Breakfast', 'Lunch', 'Dinner'].map(label => ({ value: label, label })),
    apply,
  },
  {
    id: 'dishes',
    name: 'Dishes',
    displayType: FilterDisplayType.MULTIPLE_SELECT,
    multiple: true,
    columns: 2,
    options: ['Vegan', 'Vegetarian'].map(label => ({ value: label, label, icon: <VeganIcon /> })),
    apply,
  },
  {
    id: 'preferences',
    name: 'Preferences',
    displayType: FilterDisplayType.CHECKBOX_GROUP,
    multiple: true,
    options: [
      { value: 'yoga', label: 'Yoga and stretching', group: 'Sports' },
      { value: 'run', label: 'Running', group: 'Sports' },
      { value: 'talk', label: 'Talks', group: 'Learning' },
    ],
    apply,
  },
].map(filter => ({ ...filter, position: FilterPosition.ALWAYS_IN_MODAL }))

/**
 * The button for the dialog comes only with the very array inDialog: the comparison is by
 * identity, so a copy of it would get no button.
 */
const Choice = ({ filters, isOpen = false }: { filters: FilterDefinition[]; isOpen?: boolean }) => {
  // isOpen gives just the first state; after that the button and Filters change it.
  const [isModalOpen, setModalState] = useState(isOpen)
  const [filtering, setFiltering] = useState<Filtering>(() => getDefaultFiltering(filters))
  return (
    <>
      <Filters
        filters={filters}
        filtering={filtering}
        handleChange={setFiltering}
        isModalOpen={isModalOpen}
        setModalState={setModalState}
      />
      {filters === inDialog && (
        <div>
          <FilterButton label="Filters" onClick={() => setModalState(true)} />
        </div>
      )}
    </>
  )
}

/**
 * Here satisfies checks the shape but keeps name as a string that is surely there, as FilterDialog
 * demands; declared as a FilterDefinition, it could be undefined.
 */
const places = {
  id: 'place',
  name: 'Restaurant',
  position: FilterPosition.INVISIBLE,
  options: ['Garden canteen', 'Coffee bar on the ground floor', 'Roof terrace'].map(label => ({
    value: label,
    label,
    default: label === 'Garden canteen',
  })),
  apply,
} satisfies FilterDefinition

/** A filter without a place of its own on the page. */
const Restaurant = ({ isOpen = false }) => {
  const { state, toggleOn, toggleOff } = useToggle(isOpen)
  // The default is chosen from the start, so the button has a caption: the chosen value itself,
  // 'Garden canteen'.
  const [filtering, setFiltering] = useState(() => getDefaultFiltering([places]))
  // Makes a whole filtering out of the one value that the dialog reports, and passes it to
  // setFiltering.
  const { handleFilterChange } = useFilters({
    filters: [places],
    filtering,
    handleChange: setFiltering,
  })
  return (
    <>
      <Button onClick={toggleOn}>{getSelectedValues(filtering, 'place')}</Button>
      <FilterDialog
        filter={places}
        filtering={filtering}
        isOpen={state}
        onDismiss={toggleOff}
        handleChange={handleFilterChange}
      />
    </>
  )
}

export const gallery = {
  title: 'Filters',
  states: {
    'On the page': () => <Choice filters={onPage} />,
    'In the dialog': () => <Choice filters={inDialog} />,
    'The button': () => (
      <div>
        <FilterButton label="Filters" srOnlyLabel="2 active filters" selectedNum={2} />
      </div>
    ),
    'A choice that the page opens itself': () => <Restaurant />,
    'Its dialog': () => <Restaurant isOpen />,
    'The open dialog': () => <Choice filters={inDialog} isOpen />,
  },
}
