/*
 * Shows the counter at zero, at two and at nine with the plus in its neutral look; the handlers
 * change nothing.
 */
import { QtySetter } from './QtySetter'

const noop = () => {}

export const gallery = {
  title: 'QtySetter',
  states: {
    None: () => <QtySetter name="Coffee" qty={0} increment={noop} decrement={noop} />,
    Some: () => <QtySetter name="Coffee" qty={2} increment={noop} decrement={noop} />,
    Full: () => (
      <QtySetter name="Coffee" qty={9} increment={noop} decrement={noop} canIncrement={false} />
    ),
  },
}
