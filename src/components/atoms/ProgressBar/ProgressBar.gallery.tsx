import { ProgressBar } from './ProgressBar'

export const gallery = {
  title: 'Progress bar',
  states: {
    Partly: () => <ProgressBar value={3} max={10} />,
    'With a label of its own': () => (
      <ProgressBar
        value={8}
        max={10}
        formatProgressLabel={(value, max) => `${max - value} to go`}
      />
    ),
    Nothing: () => <ProgressBar />,
  },
}
