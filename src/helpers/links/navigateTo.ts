import { appHistory } from '@/helpers/navigation/appHistory'
import { isAppPath } from './isAppPath'
import { openExternalUrl } from './openExternalUrl'

/** Follows the link of a tile. An outside one is left alone when the click was dealt with before. */
export const navigateTo = ({ defaultPrevented }: { defaultPrevented: boolean }, link: string) => {
  if (isAppPath(link)) appHistory.push(link)
  else if (!defaultPrevented) openExternalUrl(link)
}
