/*
 * Shows the list in its typical uses, each in a card. The list keeps no choice of its own, so the
 * examples that can change hold it in state, build the items from that state, and store what
 * `onChange` or `handleSubmit` hands back. Without that round trip a click would leave the rows as
 * they were.
 */
import { useState } from 'react'
import { Card } from '@/components/atoms/Card/Card'
import { BellIcon } from '@/components/atoms/Icons/BellIcon'
import { VeganIcon } from '@/components/atoms/Icons/VeganIcon'
import { InputType } from '@/components/atoms/Input/InputType'
import { List } from './List'
import { ListControlType } from './ListControlType'

/**
 * The state setter serves as `handleSubmit` directly: it returns nothing, so the dialog takes each
 * new number as accepted and closes.
 */
const Account = () => {
  const [mobile, setMobile] = useState('+351912345678')
  return (
    <List
      items={[
        { id: 'name', label: 'Full name', value: 'Inês Duarte' },
        { id: 'site', label: 'Current site', value: 'Haldenvoss Campus', path: '/sites' },
        {
          id: 'mobile',
          label: 'Mobile number',
          value: mobile,
          edit: { inputType: InputType.TEL, handleSubmit: setMobile },
        },
        { id: 'cookies', label: 'Cookie settings', action: () => {} },
        {
          id: 'address',
          label: 'Delivery address',
          value: 'North wing, second floor, room 2.117, at the far end of the corridor',
          wrapLine: true,
        },
      ]}
    />
  )
}

const regions = ['Europe', 'North America', 'Asia and the Pacific']

/**
 * A radio change reports the clicked row alone, so the first entry is the new region. A click on
 * 'Asia and the Pacific' gives a list of that one item, and its `id` becomes the state that sets
 * `checked` on the next render.
 */
const Regions = () => {
  const [region, setRegion] = useState('Europe')
  return (
    <List
      role="group"
      aria-label="Region"
      items={regions.map(id => ({
        id,
        label: id,
        control: {
          type: ListControlType.RADIO,
          props: { name: 'region', value: id, checked: id === region },
        },
      }))}
      onChange={([chosen]) => chosen && setRegion(chosen.id)}
    />
  )
}

/**
 * Shared by the two examples below, which add their own controls; the ids are what their states
 * refer to.
 */
const extras = [
  { id: 'bread', label: 'Bread', value: '€0.80' },
  {
    id: 'salad',
    label: 'Side salad',
    value: '€2.40',
    icons: [{ icon: VeganIcon, afterLabel: true }],
  },
  { id: 'soup', label: 'Soup of the day', value: 'Sold out', disabled: true },
]

/**
 * The selection comes back whole, in the order of the items, not of the clicks. Starting from
 * 'salad', a click on 'Bread' reports bread and salad, and that replaces the state.
 */
const Extras = () => {
  const [chosen, setChosen] = useState(['salad'])
  return (
    <List
      items={extras.map(item => ({
        ...item,
        control: { type: ListControlType.CHECKBOX, props: { checked: chosen.includes(item.id) } },
      }))}
      onChange={selected => setChosen(selected.map(({ id }) => id))}
    />
  )
}

/**
 * The amount is given twice: `quantity` is what the list reads to work out the selection, `value`
 * is what the control gets. Both must come from the same state, or the two would drift apart.
 */
const Quantities = () => {
  // An id without an entry has no quantity. A row that goes down to 0 drops out of the selection,
  // so its entry disappears: from bread 1, one less leaves an empty record.
  const [quantities, setQuantities] = useState<Record<string, number>>({ bread: 1 })
  return (
    <List
      items={extras.slice(0, 2).map(({ id, label, value }) => ({
        id,
        label,
        value,
        quantity: quantities[id],
        control: {
          type: ListControlType.QUANTITY,
          props: {
            itemName: label,
            increaseLabel: 'add one',
            decreaseLabel: 'remove one',
            min: 0,
            value: quantities[id],
          },
        },
      }))}
      onChange={selected =>
        setQuantities(Object.fromEntries(selected.map(({ id, quantity = 0 }) => [id, quantity])))
      }
    />
  )
}

export const gallery = {
  title: 'List',
  states: {
    'Values, links and edits': () => (
      <Card>
        <Account />
      </Card>
    ),
    'One of several': () => (
      <Card>
        <Regions />
      </Card>
    ),
    'Any of several': () => (
      <Card>
        <Extras />
      </Card>
    ),
    Quantities: () => (
      <Card>
        <Quantities />
      </Card>
    ),
    'With icons': () => (
      <Card>
        <List
          items={[
            { id: 'news', label: 'News', value: 'On', icons: [{ icon: BellIcon }] },
            { id: 'menu', label: 'Menu of the day', value: 'Off', icons: [{ icon: BellIcon }] },
          ]}
        />
      </Card>
    ),
  },
}
