import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { useSiteId } from '@/helpers/core/useSiteId'
import { APP_ERRORS } from '@/helpers/errors/appErrors'
import { appHistory } from '@/helpers/navigation/appHistory'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { GenericErrorPage } from '@/modules/Core/context/GenericErrorPage'
import { setSiteChanged } from '../actions/siteChange'
import { menuModulePath, modulePath } from '../config'
import { readMenus } from '../helpers/readMenus'
import { ModuleContext } from '../types/ModuleContext'
import type { MenuAddress } from './useMenu'
import { useModuleContext } from './useModuleContext'

/**
 * Stands in the place of a menu that the user's site doesn't have. Who has left the site that has it
 * is told so, and sees the menus of the new one.
 */
export const MissingMenuContainer = ({ facilityId, menuId, date }: MenuAddress) => {
  const dispatch = useDispatch<AppDispatch>()
  const siteId = useSiteId()
  const isLeftBehind = useSelector(({ Order }: RootState) =>
    Order?.menus.some(
      day =>
        day.siteId !== siteId &&
        day.date === date &&
        readMenus(day.menus).some(menu => menu.id === menuId && menu.facilityId === facilityId),
    ),
  )
  const path = useModuleContext() === ModuleContext.MENU ? menuModulePath : modulePath
  useEffect(() => {
    if (!isLeftBehind) return
    dispatch(setSiteChanged())
    appHistory.replace(path, { hasSiteChanged: true })
  }, [dispatch, isLeftBehind, path])
  return isLeftBehind ? null : <GenericErrorPage errors={[APP_ERRORS.NOT_FOUND]} />
}
