/*
 * Gives a page of another module the sites as a prop. useSites finds or fetches them, and Loadable
 * renders the page only with the data, so the page needs no case for missing sites.
 */
import type { ComponentType } from 'react'
import { Loadable } from '@/components/templates/Loadable/Loadable'
import type { ContextWrapper } from '@/helpers/modules/types'
import type { Site } from '@/modules/Core/types/Site'
import { useSites } from '../containers/useSites'

interface SitesProps {
  /** The ones that the user may choose. */
  sites: Site[]
}

/**
 * Merges the prop into the shared types under this wrapper's name.
 */
declare module '@/helpers/modules/types' {
  interface ContextProps {
    withSites: SitesProps
  }
}

const withSites: ContextWrapper<SitesProps> = <Props extends object>(
  Page: ComponentType<Props & SitesProps>,
) => {
  const WithSites = (props: Props) => (
    <Loadable {...useSites()}>{sites => <Page {...props} sites={sites} />}</Loadable>
  )
  return WithSites
}

export default withSites
