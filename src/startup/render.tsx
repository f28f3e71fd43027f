import { StrictMode } from 'react'
import { createRoot } from 'react-dom/client'
import { Provider } from 'react-redux'
import { store } from '@/helpers/store/store'
import { AppContainer } from '@/modules/Core/containers/AppContainer'
import { Toasts } from './Toasts'

export const render = (errors: string[]) => {
  const root = document.getElementById('root')
  if (!root) throw new Error('The page has no element for the app')
  createRoot(root).render(
    <StrictMode>
      <Provider store={store}>
        <Toasts />
        <AppContainer errors={errors} />
      </Provider>
    </StrictMode>,
  )
}
