/*
 * Lays out the home page: notices on top, then the overview of services and the widgets. Only the
 * last two wait for the services to load; the notices stand outside `Loadable` and show whatever
 * becomes of that request.
 */
import { CaptionType } from '@/components/organisms/TitleBar/CaptionType'
import { DefaultPage } from '@/components/templates/DefaultPage/DefaultPage'
import { type Fetched, Loadable } from '@/components/templates/Loadable/Loadable'
import type { SiteService } from '../../types/SiteService'
import styles from './HomePage.module.css'
import { Notices, type NoticesProps } from './Notices'
import { ServicesOverview } from './ServicesOverview'
import { Widgets } from './Widgets'

interface HomePageProps extends NoticesProps {
  /**
   * Used for a heading that only screen readers get; it is empty while the name is undefined.
   */
  siteName: string | undefined
  services: Fetched<SiteService[]>
}

export const HomePage = ({ siteName, services, ...notices }: HomePageProps) => (
  <DefaultPage titleBar={{ captionType: CaptionType.DISPLAY_CURRENT_SITE }}>
    <div className={styles.column}>
      <h1 className="sr-only">{siteName}</h1>
      <Notices {...notices} />
      <Loadable {...services}>
        {list => (
          <div className={styles.sections}>
            <ServicesOverview services={list} />
            <Widgets services={list} />
          </div>
        )}
      </Loadable>
    </div>
  </DefaultPage>
)
