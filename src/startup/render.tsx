/*
 * Draws the app into the page's root element, with the store around it and the start's errors
 * handed to the container.
 */
import { StrictMode } from 'react'
import { createRoot } from 'react-dom/client'
import { Provider } from 'react-redux'
import { store } from '@/helpers/store/store'
import { AppContainer } from '@/modules/Core/containers/AppContainer'
import { failStart } from './failStart'
import { Toasts } from './Toasts'

export const render = (errors: string[]) => {
  const element = document.getElementById('root')
  if (!element) throw new Error('The page has no element for the app')
  // Gets what is thrown while drawing and caught by no error boundary.
  const root = createRoot(element, { onUncaughtError: failStart })
  root.render(
    <StrictMode>
      <Provider store={store}>
        <Toasts />
        <AppContainer errors={errors} />
      </Provider>
    </StrictMode>,
  )
  // Lets the caller unmount the app again.
  return root
}
