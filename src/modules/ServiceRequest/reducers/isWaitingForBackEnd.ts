import type { ServiceRequestItem } from '../types/ServiceRequestItem'

const tenMinutes = 600_000

/** Whether the back end may still come to list a request that was made on this device. */
export const isWaitingForBackEnd = (
  { displayTitle, createdOn }: ServiceRequestItem,
  listed: Pick<ServiceRequestItem, 'displayTitle' | 'createdOn'>[],
  now: number,
) => {
  const createdAt = Date.parse(createdOn)
  const isSame = (other: (typeof listed)[number]) =>
    other.displayTitle.trim() === displayTitle.trim() && Date.parse(other.createdOn) >= createdAt
  return createdAt > now - tenMinutes && !listed.some(isSame)
}
