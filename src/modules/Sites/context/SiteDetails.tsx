/*
 * Picks one site out of the list by its id and offers it for selection. Loadable comes first: the
 * id is looked up only in a list that has arrived, so loading or failing does not redirect
 * anybody. The button hands the whole site to the caller, who carries out the switch.
 */
import type { ReactNode } from 'react'
import { Redirect } from 'wouter'
import { Button } from '@/components/atoms/Button/Button'
import { type Fetched, Loadable } from '@/components/templates/Loadable/Loadable'
import { TitledPage } from '@/components/templates/TitledPage/TitledPage'
import type { LangProps } from '@/helpers/languages/types'
import type { Site } from '@/modules/Core/types/Site'
import { SiteDescription } from '../components/SiteDetails/SiteDescription'
import { withLang } from './withLang'

interface SiteDetailsProps {
  /**
   * Has to be decoded already, as it is compared strictly with the ids of the sites.
   */
  id: string
  sites: Fetched<Site[]>
  /** The list of these sites, for whoever asks for another one. */
  listPath: string
  /**
   * Only the button shows it; the description of the site stays in view.
   */
  isSwitching?: boolean
  onSiteSelection: (site: Site) => void
  withMap?: boolean
  /** Stands above the site. */
  notice?: ReactNode
}

const View = ({
  id,
  sites,
  listPath,
  isSwitching,
  onSiteSelection,
  withMap = true,
  notice,
  label,
  languageCode,
}: SiteDetailsProps & LangProps<'Sites', 'SiteDetails'>) => (
  <TitledPage title={label('Ref: Page title')} withNavBar={false}>
    <Loadable {...sites}>
      {list => {
        const site = list.find(site => site.id === id)
        // Replaces the entry in the history: going back to an unknown id would just redirect once
        // more.
        if (!site) return <Redirect to={listPath} replace />
        const select = (
          <Button loading={isSwitching} onClick={() => onSiteSelection(site)}>
            {label('Select site')}
          </Button>
        )
        return (
          <SiteDescription
            site={site}
            language={languageCode}
            withMap={withMap}
            notice={notice}
            actions={select}
          />
        )
      }}
    </Loadable>
  </TitledPage>
)

/** One site, before the user makes it theirs. */
export const SiteDetails = withLang(['SiteDetails'])(View)
