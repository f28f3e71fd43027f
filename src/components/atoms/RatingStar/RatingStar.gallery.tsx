import { useState } from 'react'
import { RatingStar } from './RatingStar'

export const gallery = {
  title: 'RatingStar',
  states: {
    'Three of five': () => {
      const [value, setValue] = useState(3)
      return (
        <RatingStar
          question="How was your lunch?"
          groupName="lunch"
          value={value}
          onChange={setValue}
          required
        />
      )
    },
  },
}
