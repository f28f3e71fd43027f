/*
 * The page of a single site, found by its id in the fetched list. Loadable passes the list on, the
 * site is looked up in it, and SiteDescription shows it with a button that hands the site to
 * onSiteSelection.
 */
import { Redirect } from 'wouter'
import { Button } from '@/components/atoms/Button/Button'
import { type Fetched, Loadable } from '@/components/templates/Loadable/Loadable'
import { TitledPage } from '@/components/templates/TitledPage/TitledPage'
import type { LangProps } from '@/helpers/languages/types'
import type { Site } from '@/modules/Core/types/Site'
import { pagePaths } from '../../config'
import { withLang } from '../../context/withLang'
import { SiteDescription } from './SiteDescription'

interface SiteDetailsProps {
  id: string
  sites: Fetched<Site[]>
  /**
   * Shows the button as loading while a switch is under way.
   */
  isSwitching: boolean
  onSiteSelection: (site: Site) => void
}

const View = ({
  id,
  sites,
  isSwitching,
  onSiteSelection,
  label,
  languageCode,
}: SiteDetailsProps & LangProps<'Sites', 'SiteDetails'>) => (
  <TitledPage title={label('Ref: Page title')} withNavBar={false}>
    <Loadable {...sites}>
      {list => {
        const site = list.find(site => site.id === id)
        // An id that isn't in the list leads back to the choice of sites. Replacing the history
        // entry matters: otherwise going back would land here and redirect again.
        if (!site) return <Redirect to={pagePaths.Module} replace />
        const select = (
          <Button loading={isSwitching} onClick={() => onSiteSelection(site)}>
            {label('Select site')}
          </Button>
        )
        return <SiteDescription site={site} language={languageCode} actions={select} />
      }}
    </Loadable>
  </TitledPage>
)

/** One site, before the user makes it theirs. */
export const SiteDetails = withLang(['SiteDetails'])(View)
