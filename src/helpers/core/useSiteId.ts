import { useSelector } from 'react-redux'
import type { RootState } from '@/helpers/store/types'

/** The site at which the user is; empty as long as there is none. */
export const useSiteId = () => useSelector(({ Core }: RootState) => Core.context.site?.id ?? '')
