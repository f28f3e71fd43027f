import { isLocal } from '../helpers/isLocal'
import { isSameText } from '../helpers/isSameText'
import type { ServiceRequestItem } from '../types/ServiceRequestItem'

type Listed = Pick<ServiceRequestItem, 'id' | 'displayTitle'>

export const findByTitle = (title: string, listed: Listed[]) =>
  listed.filter(other => !isLocal(other) && isSameText(other.displayTitle, title))

/**
 * What the back end has made of a request that was sent when others of its title were there. Times
 * don't tell: a phone's clock may be ahead.
 */
export const findArrival = (title: string, listedBefore: string[], listed: Listed[]) =>
  findByTitle(title, listed).find(({ id }) => !listedBefore.includes(id))
