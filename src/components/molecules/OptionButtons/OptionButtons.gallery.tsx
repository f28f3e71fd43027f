/*
 * Shows two option buttons used as a single choice: `setView` replaces the value, and wrapping it
 * in an array makes it the only selected one.
 */
import { useState } from 'react'
import { ListIcon } from '@/components/atoms/Icons/ListIcon'
import { MapIcon } from '@/components/atoms/Icons/MapIcon'
import { OptionButtons } from './OptionButtons'

/**
 * Both affixes are components, passed without being rendered here.
 */
const options = [
  { value: 'list', label: 'List', affix: ListIcon },
  { value: 'map', label: 'Map', affix: MapIcon },
]

export const gallery = {
  title: 'Option buttons',
  states: {
    'One of two': () => {
      const [view, setView] = useState('list')
      return (
        <div>
          <OptionButtons options={options} selected={[view]} onClick={setView} />
        </div>
      )
    },
  },
}
