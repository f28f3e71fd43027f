/*
 * Shows a hint with a single line of text.
 */
import { Hint } from './Hint'

export const gallery = {
  title: 'Hint',
  states: { 'Below a list': () => <Hint text="You can change this at any time." /> },
}
