import { Radio } from './Radio'
import { RadioStyle } from './RadioStyle'

export const gallery = {
  title: 'Radio',
  states: {
    Group: () => (
      <div style={{ display: 'flex', gap: '2rem' }}>
        <Radio name="floor" aria-label="Ground floor" checked />
        <Radio name="floor" aria-label="First floor" />
        <Radio name="floor" aria-label="Second floor" look={RadioStyle.TRANSPARENT} />
      </div>
    ),
    Disabled: () => (
      <div style={{ display: 'flex', gap: '2rem' }}>
        <Radio aria-label="Ground floor" checked disabled />
        <Radio aria-label="First floor" disabled />
      </div>
    ),
  },
}
