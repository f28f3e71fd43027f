/*
 * Shows the stepper at its minimum, between limits, large and inline, and locked. Unlike a purely
 * controlled counter, these states can be clicked through.
 */
import { QuantitySetter, type QuantitySetterProps } from './QuantitySetter'

/**
 * The given props are spread last, so a state can override the defaults.
 */
const Soup = (props: QuantitySetterProps | object) => (
  <QuantitySetter
    itemName="Tomato soup"
    increaseLabel="add one"
    decreaseLabel="remove one"
    min={0}
    {...props}
  />
)

export const gallery = {
  title: 'QuantitySetter',
  states: {
    'At the minimum': () => <Soup />,
    Between: () => <Soup value={3} max={10} />,
    'Only a plus at the minimum': () => <Soup showDecrementAtMinQuantity />,
    'Big and inline': () => <Soup value={12} displayBig displayInline />,
    Locked: () => <Soup value={2} disableDecrement disableIncrement />,
  },
}
