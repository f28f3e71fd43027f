import { QtySetter } from './QtySetter'

const noop = () => {}

export const gallery = {
  title: 'QtySetter',
  states: {
    None: () => <QtySetter qty={0} increment={noop} decrement={noop} />,
    Some: () => <QtySetter qty={2} increment={noop} decrement={noop} />,
    Full: () => <QtySetter qty={9} increment={noop} decrement={noop} canIncrement={false} />,
  },
}
