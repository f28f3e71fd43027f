import { Link } from 'wouter'
import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import type { LangProps } from '@/helpers/languages/types'
import type { Site } from '@/modules/Core/types/Site'
import { pagePaths } from '../../config'
import { withLang } from '../../context/withLang'
import type { SiteChoiceState } from '../../types/SiteChoiceState'
import styles from './SwitchSite.module.css'

export interface SwitchSiteProps {
  /** Of the page around it; "{site name}" stands where the site's name goes. */
  sentence: string
  /** The page to come back to. */
  redirectTo: string
}

interface ViewProps extends SwitchSiteProps, LangProps<'Sites', 'SwitchSite'> {
  /** Null while it changes. */
  site: Pick<Site, 'name'> | null
}

const View = ({ site, sentence, redirectTo, label }: ViewProps) => {
  if (!site) return <LoadingPage />
  const state: SiteChoiceState = { onSwitchSitePath: redirectTo }
  return (
    <p className={`bodyMDefault ${styles.sentence}`}>
      {sentence.replace('{site name}', () => site.name)}{' '}
      {label('Not on {site name}?', { replace: { 'site name': site.name } })}{' '}
      <Link to={pagePaths.Module} state={state} className="link highlight">
        {label('Switch site')}
      </Link>
    </p>
  )
}

/** Tells at which site the user is, and leads to the others and back. */
export const SwitchSite = withLang(['SwitchSite'])(View)
