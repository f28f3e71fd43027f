import type { ComponentType } from 'react'
import { store } from '@/helpers/store/store'
import type { RootState } from '@/helpers/store/types'

type Site = RootState['Core']['context']['site']

/** Gives a component the user's site, unless the caller names one. */
export const withSite =
  <Props extends object>(Component: ComponentType<Props & { site: Site }>) =>
  ({ site = store.getState().Core.context.site, ...props }: Props & { site?: Site }) => (
    <Component {...(props as Props)} site={site} />
  )
