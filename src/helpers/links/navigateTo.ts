import { appHistory } from '@/helpers/navigation/appHistory'
import { isAppPath } from './isAppPath'
import { openExternalUrl } from './openExternalUrl'

/** Follows the link of a tile. An outside one is not opened when the click was already handled. */
export const navigateTo = ({ defaultPrevented }: { defaultPrevented: boolean }, link: string) => {
  if (isAppPath(link)) appHistory.push(link)
  else if (!defaultPrevented) openExternalUrl(link)
}
