import { useSelector } from 'react-redux'
import type { RootState } from '@/helpers/store/types'
import { SwitchSite, type SwitchSiteProps } from '../components/SwitchSite/SwitchSite'

/** Tells other modules' users at which site they are, and leads to the others and back. */
export const SwitchSiteContainer = (props: SwitchSiteProps) => (
  <SwitchSite {...props} site={useSelector(({ Core }: RootState) => Core.context.site)} />
)
