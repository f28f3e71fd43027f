import { useMediaQuery } from '@/components/hooks/useMediaQuery'
import { onDemandNavBar } from '@/components/organisms/NavigationBar/onDemandNavBar'
import { useOnDemand } from '@/helpers/modules/useOnDemand'

/** At the bottom of a phone, at the side of a wide screen. */
export const Navigation = () => {
  const isWide = useMediaQuery('(min-width: 60em)')
  const { value: NavBar } = useOnDemand(onDemandNavBar)
  return NavBar && <NavBar direction={isWide ? 'vertical' : 'horizontal'} />
}
