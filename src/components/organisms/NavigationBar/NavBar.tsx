/*
 * Builds the bar from the store: it filters and sorts the site's services, works out how many fit
 * the window, and cuts the list there. If some are left over, a link to the services menu takes
 * the last place and carries the index at which the rest begins. The page's path decides which
 * link is marked as active.
 */
import { useSelector } from 'react-redux'
import { usePathname } from 'wouter/use-browser-location'
import { HomeIcon } from '@/components/atoms/Icons/HomeIcon'
import { MoreIcon } from '@/components/atoms/Icons/MoreIcon'
import { useWindowValue } from '@/components/hooks/useWindowValue'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import { homePath } from '@/helpers/navigation/homePath'
import { servicesMenuPath } from '@/helpers/navigation/servicesMenuPath'
import type { RootState } from '@/helpers/store/types'
import { getNavServices } from './getNavServices'
import { getServiceLabel } from './getServiceLabel'
import { getServicePath } from './getServicePath'
import { isActiveService } from './isActiveService'
import styles from './NavBar.module.css'
import { NavItem } from './NavItem'
import { ServiceIcon } from './ServiceIcon'

/**
 * Each value is also the name of a class in `NavBar.module.css`.
 */
type NavDirection = 'horizontal' | 'vertical'

/** How many places the window has for services, beside the one for Home. */
const useRoom = (direction: NavDirection) =>
  useWindowValue(() => {
    // Large letters need larger places.
    const scale = Number.parseFloat(getComputedStyle(document.documentElement).fontSize) / 16
    // Home's place is taken off in both cases. At normal letter size, a width of 375 pixels gives
    // 3.69 and the cap of 5 is reached at 480; a height of 800 gives 6.78.
    const places =
      direction === 'vertical'
        ? (window.innerHeight - 100) / (90 * scale) - 1
        : Math.min(window.innerWidth / (80 * scale) - 1, 5)
    // A window 150 pixels high gives -0.44, which rounds down to -1.
    return Math.max(Math.floor(places), 0)
  })

interface NavBarProps extends LangProps {
  direction?: NavDirection
}

/** Home, the site's first services, and the way to the rest of them. */
export const NavBar = withModuleLang()(({ direction = 'horizontal', label }: NavBarProps) => {
  const path = usePathname()
  const services = getNavServices(useSelector((state: RootState) => state.Core.services.list))
  const room = useRoom(direction)
  // This has to stay below the hooks, which React needs to run in the same order each time.
  if (!services.length) return null

  // Eight services in 3 places are tight: 2 are shown and the link carries `start=2`. With no
  // place at all, "More" still appears.
  const isTight = services.length > room
  // "More" takes a place too.
  const shown = isTight ? Math.max(room - 1, 0) : services.length
  return (
    <nav id="NavBar" className={styles[direction]}>
      <NavItem
        to={homePath}
        icon={<HomeIcon className={styles.icon} />}
        text={label('home', capitalize)}
        isActive={path === homePath}
      />
      {services.slice(0, shown).map(service => (
        <NavItem
          key={service.id}
          to={getServicePath(service)}
          icon={<ServiceIcon service={service} className={styles.icon} />}
          text={getServiceLabel(service, label)}
          isActive={isActiveService(service, path)}
        />
      ))}
      {isTight && (
        <NavItem
          to={`${servicesMenuPath}?start=${shown}`}
          icon={<MoreIcon className={styles.icon} />}
          text={label('More (as in: see more info)')}
          isActive={path === servicesMenuPath}
        />
      )}
    </nav>
  )
})
