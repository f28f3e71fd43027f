/*
 * Loads the services of the site and shows those meant for navigation, beginning at the position
 * `start` of the address. A site with no services at all is sent home; a start past the end still
 * shows the page, with an empty list.
 */
import { Redirect } from 'wouter'
import { getNavServices } from '@/components/organisms/NavigationBar/getNavServices'
import { Loadable } from '@/components/templates/Loadable/Loadable'
import { useQueryParams } from '@/helpers/navigation/useQueryParams'
import { ServicesMenuPage } from '../components/ServicesMenuPage/ServicesMenuPage'
import { pagePaths } from '../config/pagePaths'
import { useServices } from './useServices'

const ServicesMenuPageContainer = () => {
  const { start = '' } = useQueryParams()
  return (
    <Loadable {...useServices()}>
      {services =>
        services.length > 0 ? (
          <ServicesMenuPage
            services={getNavServices(services).slice(Number.parseInt(start, 10) || 0)}
          />
        ) : (
          <Redirect to={pagePaths.Home} replace />
        )
      }
    </Loadable>
  )
}

export default ServicesMenuPageContainer
