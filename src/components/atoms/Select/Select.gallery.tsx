import { useState } from 'react'
import { highlightOptionLabel } from './highlightOptionLabel'
import { Select, type SelectProps } from './Select'

const options = [
  { value: 'lis', label: 'Lisbon campus' },
  { value: 'opo', label: 'Porto hospital' },
  { value: 'evo', label: 'Évora camp', disabled: true },
  { value: 'far', label: 'Faro campus' },
]

const Sites = (props: Partial<SelectProps>) => {
  const [value, setValue] = useState(props.value)
  return (
    <Select
      label="Site"
      placeholder="Please select"
      options={options}
      {...props}
      value={value}
      onChange={option => setValue(option.value)}
    />
  )
}

export const gallery = {
  title: 'Select',
  states: {
    Empty: () => <Sites required />,
    Chosen: () => <Sites value="opo" />,
    Wrong: () => <Sites hasError message="Site is required" />,
    Disabled: () => <Sites value="lis" disabled />,
    'With a search field': () => <Sites value="far" formatOptionLabel={highlightOptionLabel} />,
  },
}
