/*
 * MoreHorizontalIcon re-exports this component, so a change here reaches both names.
 */
import { Ellipsis } from 'lucide'
import { createIcon } from './createIcon'

export const EllipsisIcon = createIcon({ shapes: Ellipsis })
