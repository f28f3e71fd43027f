/*
 * Second name for EllipsisIcon: both are the same component and share its drawing.
 */
import { EllipsisIcon } from './EllipsisIcon'

export const MoreHorizontalIcon = EllipsisIcon
