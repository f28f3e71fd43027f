import { useSelector } from 'react-redux'
import type { RootState } from '@/helpers/store/types'
import { getMenuType } from '../helpers/getMenuType'
import { useModuleContext } from './useModuleContext'

/** Which menus belong to the service whose page this is. */
export const useMenuType = () => {
  const context = useModuleContext()
  return useSelector(({ Core }: RootState) => getMenuType(Core.services.list, context))
}
