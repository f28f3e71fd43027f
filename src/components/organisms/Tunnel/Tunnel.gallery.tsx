/*
 * A sample tunnel of three steps built from their titles, each with a stepper, a heading and a
 * button to the next. The titles also serve as ids, so `startStepId` has to match the first one.
 */
import { Button } from '@/components/atoms/Button/Button'
import { Title } from '@/components/atoms/Title/Title'
import { Tunnel } from './Tunnel'
import type { TunnelStep } from './TunnelStep'
import { TunnelStepper } from './TunnelStepper'

// Its first step is the page on which it is shown.
const { pathname: start } = window.location

const titles = ['Choose a place', 'Describe your request', 'Thank you']

const steps = titles.map(
  (title, index): TunnelStep => ({
    id: title,
    path: index === 0 ? start : `${start}${index}`,
    title,
    // Past the last title there is nothing, so 'Thank you' returns `false` instead of an id.
    getNextStepId: () => titles[index + 1] ?? false,
    render: goToNext => (
      <>
        <TunnelStepper horizontalOnly />
        <Title>{title}</Title>
        <Button onClick={() => goToNext()}>Next</Button>
      </>
    ),
  }),
)

export const gallery = {
  title: 'Tunnel',
  states: {
    'Two steps and their end': () => (
      <Tunnel steps={steps} startStepId="Choose a place" exitToPath={start} />
    ),
  },
}
