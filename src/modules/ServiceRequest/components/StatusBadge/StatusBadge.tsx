/*
 * Shows the progress of a request as a badge: a check mark for a closed one, the refresh icon for
 * a pending or open one. The status also picks the CSS class of the same name, while the text
 * comes from the caller, independently of it.
 */
import clsx from 'clsx'
import { CheckSmallIcon } from '@/components/atoms/Icons/CheckSmallIcon'
import { RefreshIcon } from '@/components/atoms/Icons/RefreshIcon'
import { Status } from '@/components/atoms/Status/Status'
import { SERVICE_REQUEST_STATUS } from '../../config/statusMap'
import styles from './StatusBadge.module.css'

interface StatusBadgeProps {
  status: SERVICE_REQUEST_STATUS
  displayStatus: string
}

export const StatusBadge = ({ status, displayStatus }: StatusBadgeProps) => {
  const Icon = status === SERVICE_REQUEST_STATUS.CLOSED ? CheckSmallIcon : RefreshIcon
  return (
    <Status
      icon={<Icon />}
      status={displayStatus}
      inheritStyle={clsx(styles.badge, styles[status])}
    />
  )
}
