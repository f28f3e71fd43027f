import { useSelector } from 'react-redux'
import type { RootState } from '@/helpers/store/types'

/** That of the user's site, such as "EUR". Without one, the site's prices can't be written. */
export const useCurrency = () =>
  useSelector(({ Core }: RootState) => Core.context.site?.currency?.isoCode)
