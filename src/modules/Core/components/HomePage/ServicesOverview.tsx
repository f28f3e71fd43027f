/*
 * Lists a selection of the site's services as links, under a headline with a link to the full
 * menu. `getNavServices` makes the selection, the same helper that belongs to the navigation bar.
 * The texts come from the services menu page, so both places use the same words.
 */
import clsx from 'clsx'
import { Link } from 'wouter'
import { Title, TitleTag } from '@/components/atoms/Title/Title'
import carousel from '@/components/organisms/Carousel/Carousel.module.css'
import { getNavServices } from '@/components/organisms/NavigationBar/getNavServices'
import type { LangProps } from '@/helpers/languages/types'
import { servicesMenuPath } from '@/helpers/navigation/servicesMenuPath'
import { withLang } from '../../context/withLang'
import type { SiteService } from '../../types/SiteService'
import { ServiceLink } from '../ServiceLink/ServiceLink'
import styles from './ServicesOverview.module.css'

interface ServicesOverviewProps {
  services: SiteService[]
}

const View = ({
  services,
  label,
}: ServicesOverviewProps & LangProps<'Core', 'ServicesMenuPage'>) => {
  const offered = getNavServices(services)
  // With nothing to offer, the headline and the link to the menu go too.
  if (!offered.length) return null
  // The style depends on the number of links: four still count as few, five as many.
  return (
    <section className={styles.overview}>
      <div className={carousel.above}>
        <Title tag={TitleTag.H2}>{label('Ref: Page title')}</Title>
        <Link to={servicesMenuPath} className={clsx('bodyMLink', carousel.link, styles.all)}>
          {label('see all (as in see all items)')}
        </Link>
      </div>
      <ul className={offered.length > 4 ? styles.many : styles.few}>
        {offered.map(service => (
          <li key={service.id}>
            <ServiceLink service={service} label={label} />
          </li>
        ))}
      </ul>
    </section>
  )
}

/** The site's first services, as many as there is room for, and the way to all of them. */
export const ServicesOverview = withLang(['ServicesMenuPage'])(View)
