/*
 * Opens an address by its kind: mail, call and message links go to the window, web addresses to
 * the device's own view, and others only leave a warning without their query.
 */
import { BrandName } from '@/helpers/brand/BrandName'
import { brandColors } from '@/helpers/brand/brandColors'
import { getBrandName } from '@/helpers/brand/getBrandName'
import { device } from '@/helpers/device/device'
import { withoutQuery } from '@/helpers/fetch/withoutQuery'
import { store } from '@/helpers/store/store'
import { BUILD_DEFAULT_THEME } from '@/helpers/theme/buildDefaultTheme'
import { findThemeColor } from '@/helpers/theme/findThemeColor'
import { isContactLink } from './isContactLink'
import { isExternalLink } from './isExternalLink'

/**
 * The first colour found wins: that of the current theme, then of the built-in one, then of the
 * brand. An empty colour is passed over, too.
 */
const getToolbarColor = () =>
  findThemeColor(store?.getState().Core.context.theme?.settings ?? [], 'primaryColor') ||
  findThemeColor(BUILD_DEFAULT_THEME, 'primaryColor') ||
  brandColors[getBrandName() ?? BrandName.PIREX].primary

/** Opens an outside address beside the app, and refuses one that could run a script. */
export const openExternalUrl = async (url: string, windowName = '_blank') => {
  if (isContactLink(url)) window.location.assign(url)
  else if (isExternalLink({ to: url }))
    await device.openSystemView(url, windowName, getToolbarColor())
  else console.warn(`Not an address to open: ${withoutQuery(url)}`)
}
