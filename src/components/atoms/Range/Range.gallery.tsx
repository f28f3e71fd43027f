import { Range } from './Range'

export const gallery = {
  title: 'Range',
  states: {
    Plain: () => <Range aria-label="Tables" min={1} max={5} value={3} onChange={() => {}} />,
    'With its own ends': () => (
      <Range
        aria-label="Friendliness"
        min={0}
        max={10}
        value={5}
        customMinLabel="Not at all"
        customMaxLabel="Very"
        onChange={() => {}}
      />
    ),
    'Two knobs': () => (
      <Range
        aria-label="Price"
        isDualKnobs
        min={0}
        max={40}
        value={{ lower: 5, upper: 20 }}
        onChange={() => {}}
      />
    ),
    Disabled: () => <Range aria-label="Tables" max={5} value={3} disabled onChange={() => {}} />,
  },
}
