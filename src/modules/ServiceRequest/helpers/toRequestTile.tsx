/*
 * Turns a request into a tile for a list, with its title, creation time, status badge and the link
 * to its details.
 */
import type { TileItem } from '@/components/organisms/TilesList/types'
import type { Label } from '@/helpers/languages/types'
import { fillPath } from '@/helpers/navigation/fillPath'
import { StatusBadge } from '../components/StatusBadge/StatusBadge'
import { pagePaths } from '../config'
import type { ServiceRequestItem } from '../types/ServiceRequestItem'
import { formatMoment } from './formatMoment'
import { getDisplayStatus } from './getDisplayStatus'

type StatusKey = 'status: open' | 'status: pending' | 'status: closed'

export const toRequestTile = (
  request: ServiceRequestItem,
  label: Label<StatusKey>,
  languageCode: string,
) => {
  const { id, displayTitle, createdOn, currentStatus } = request
  // A request without a status counts as pending. One whose status getDisplayStatus doesn't know
  // gives undefined, and its tile then has no badge instead of a wrong one.
  const status = currentStatus ? getDisplayStatus(request) : 'pending'
  return {
    id,
    title: displayTitle,
    description: formatMoment(createdOn, languageCode),
    addendum: status && <StatusBadge status={status} displayStatus={label(`status: ${status}`)} />,
    linkPath: fillPath(pagePaths.Details, { id }),
  } satisfies TileItem
}
