import type { ComponentType } from 'react'
import { Loadable } from '@/components/templates/Loadable/Loadable'
import type { ContextWrapper } from '@/helpers/modules/types'
import type { Site } from '@/modules/Core/types/Site'
import { SwitchSiteContainer } from '../containers/SwitchSiteContainer'
import { useSites } from '../containers/useSites'

interface SitesProps {
  /** The ones that the user may choose. */
  sites: Site[]
  sitesComponents: { SwitchSite: typeof SwitchSiteContainer }
}

declare module '@/helpers/modules/types' {
  interface ContextProps {
    withSites: SitesProps
  }
}

const sitesComponents = { SwitchSite: SwitchSiteContainer }

const withSites: ContextWrapper<SitesProps> = <Props extends object>(
  Page: ComponentType<Props & SitesProps>,
) => {
  const WithSites = (props: Props) => (
    <Loadable {...useSites()}>
      {sites => <Page {...props} sites={sites} sitesComponents={sitesComponents} />}
    </Loadable>
  )
  return WithSites
}

export default withSites
