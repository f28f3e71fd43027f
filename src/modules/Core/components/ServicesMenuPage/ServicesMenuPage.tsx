/*
 * Lists the given services as links with an arrow, next to an illustration. ListPage provides the
 * frame and gets a renderer for the list, which builds each row from ServiceLink.
 */
import { ArrowRightIcon } from '@/components/atoms/Icons/ArrowRightIcon'
import { PlaceIllustration } from '@/components/atoms/Illustrations/PlaceIllustration'
import type { NavService } from '@/components/organisms/NavigationBar/NavService'
import { Column } from '@/components/templates/Container/Column'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import { ServiceLink } from '../ServiceLink/ServiceLink'
import styles from './ServicesMenuPage.module.css'

interface ServicesMenuPageProps {
  /**
   * The order given here is the order shown; an empty list is allowed.
   */
  services: NavService[]
}

const View = ({
  services,
  label,
}: ServicesMenuPageProps & LangProps<'Core', 'ServicesMenuPage'>) => {
  // Gets its items as an argument, since it is handed to ListPage as the renderer. The id serves
  // as the key, so it has to be unique within the list.
  const showServices = (items: NavService[]) => (
    <ul className={styles.services}>
      {items.map(service => (
        <li key={service.id}>
          <ServiceLink service={service} label={label}>
            <ArrowRightIcon title={label('navigate')} className={styles.arrow} />
          </ServiceLink>
        </li>
      ))}
    </ul>
  )
  return (
    <ListPage
      title={label('Ref: Page title')}
      hasBackLink={false}
      items={services}
      // Without any, the page says so itself.
      customListRenderer={services.length > 0 ? showServices : undefined}
      aside={
        <Column.Complementary>
          <PlaceIllustration />
        </Column.Complementary>
      }
    />
  )
}

export const ServicesMenuPage = withLang(['ServicesMenuPage'])(View)
