import { parseUrl } from './parseUrl'

/** Whether a picture lies on the web; otherwise it has an id, or there is none. */
export const isValidWebAddress = (address: string) =>
  /^https?:$/.test(parseUrl(address)?.protocol ?? '')
