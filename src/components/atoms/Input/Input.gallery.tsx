/*
 * Shows the field in its main states. `Input` holds no value of its own, so each state goes
 * through `Filled`, which keeps the value and feeds each change back; without it, typing would
 * leave the field as it was.
 */
import { useState } from 'react'
import { SearchIcon } from '@/components/atoms/Icons/SearchIcon'
import { IconPosition } from './IconPosition'
import { Input, type InputProps } from './Input'
import { InputType } from './InputType'

/**
 * `value` is just the start and is read on the first render. Without one, as in `Empty`, the state
 * is undefined and `Input` falls back to an empty string.
 */
const Filled = ({ value: start, ...props }: InputProps) => {
  const [value, setValue] = useState(start)
  return <Input {...props} value={value} onInputChange={setValue} />
}

export const gallery = {
  title: 'Input',
  states: {
    Empty: () => <Filled inputLabel="Name" placeholder="First and last name" required />,
    Filled: () => (
      <Filled
        inputLabel="Email"
        inputType={InputType.EMAIL}
        value="ines.duarte@example.com"
        inputMsg="We write only when something changes."
      />
    ),
    // The eye button appears because the value is not empty.
    Password: () => (
      <Filled inputLabel="Password" inputType={InputType.PASSWORD} value="Harbour-42" />
    ),
    Wrong: () => (
      <Filled
        inputLabel="Email"
        value="ines.duarte"
        hasError
        statusMessage="Enter a valid email address"
      />
    ),
    Right: () => <Filled inputLabel="Site code" value="LIS-0417" isValid statusMessage="Found" />,
    // Has a value but no clear button, since `Input` leaves that out when disabled.
    Disabled: () => <Filled inputLabel="Building" value="North wing" disabled />,
    'With an icon': () => (
      <Filled
        aria-label="Search"
        inputType={InputType.SEARCH}
        placeholder="Search"
        icons={[{ icon: SearchIcon, position: IconPosition.LEFT }]}
      />
    ),
  },
}
