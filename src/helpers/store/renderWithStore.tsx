import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { render } from 'vitest-browser-react'
import { store } from './store'

/** For tests: shows what reads the store. */
export const renderWithStore = (view: ReactNode) =>
  render(<Provider store={store}>{view}</Provider>)
