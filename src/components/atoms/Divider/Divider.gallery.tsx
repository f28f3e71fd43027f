/*
 * Shows the divider as a plain line and with a label.
 */
import { Divider } from './Divider'

export const gallery = {
  title: 'Divider',
  states: { Line: () => <Divider />, 'With a label': () => <Divider>or</Divider> },
}
