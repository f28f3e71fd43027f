/*
 * Shows the stepper at different points of a three-step task.
 */
import { Stepper } from './Stepper'

/**
 * Marks the step at index `current`; -1 matches none, which the stepper shows as all completed.
 */
const getSteps = (current: number) =>
  ['Select a location', 'Your request', 'Summary'].map((title, index) => ({
    path: `/requests/create/${index}`,
    title,
    current: index === current,
  }))

export const gallery = {
  title: 'Stepper',
  states: {
    'First step': () => <Stepper steps={getSteps(0)} />,
    'Second step': () => <Stepper steps={getSteps(1)} />,
    'Always a row': () => <Stepper steps={getSteps(2)} horizontalOnly />,
    Done: () => <Stepper steps={getSteps(-1)} horizontalOnly />,
  },
}
