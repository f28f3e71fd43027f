/*
 * Shows one pending order with its number, pickup time and status, and offers to check it in or to
 * open its details. It keeps no state of its own: the order, the flag for a check-in under way and
 * the callback all come from the parent. The details open by pushing an address that is filled
 * with the order number.
 */
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { ButtonSize } from '@/components/atoms/Button/ButtonSize'
import { Card } from '@/components/atoms/Card/Card'
import { CheckIcon } from '@/components/atoms/Icons/CheckIcon'
import { Status } from '@/components/atoms/Status/Status'
import { TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { formatDateTimeWithWeekday } from '@/helpers/dates/formatDateTimeWithWeekday'
import { parseLocalDate } from '@/helpers/dates/parseLocalDate'
import type { Label, TextKey } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { fillPath } from '@/helpers/navigation/fillPath'
import { pagePaths } from '../../config'
import type { PendingOrder } from '../../types/PendingOrder'
import styles from './TableCheckIn.module.css'

interface PendingOrderCardProps {
  order: PendingOrder
  /** Has the order brought to the guest's table; absent where nobody knows the table. */
  checkIn?: (order: PendingOrder) => void
  /**
   * Counts just while the check-in button is there; once the order is checked in, the flag changes
   * nothing.
   */
  isCheckingIn: boolean
  label: Label<TextKey<'Order', 'TableCheckIn'>>
  languageCode: string
}

/**
 * A checked-in order shows the mark instead of the button, even if checkIn is given. Without
 * checkIn, an order that isn't checked in gets neither, and the details button stands alone.
 */
export const PendingOrderCard = ({
  order,
  checkIn,
  isCheckingIn,
  label,
  languageCode,
}: PendingOrderCardProps) => {
  const { orderNumber, pickupTime, orderStatus, isCheckedIn, tableNumber } = order
  // Order 12, checked in at table 7, gets the table added after its number; before the check-in,
  // or without a table number, this title stays as it is.
  const title = `${label('Ref #')}${orderNumber}`
  return (
    <Card
      title={{
        tag: TitleTag.H2,
        size: TitleSize.BODYMBOLD,
        children:
          isCheckedIn && tableNumber ? `${title} • ${label('Table number')} ${tableNumber}` : title,
      }}
    >
      {pickupTime && (
        <p className={styles.time}>
          {formatDateTimeWithWeekday(parseLocalDate(pickupTime, true), languageCode)}
        </p>
      )}
      <p className={`bodySBold ${styles.status}`}>{orderStatus}</p>
      <div className={styles.actions}>
        {isCheckedIn && (
          <Status icon={<CheckIcon />} status={label('Checked')} inheritStyle="icon_success" />
        )}
        {!isCheckedIn && checkIn && (
          <Button size={ButtonSize.SMALL} loading={isCheckingIn} onClick={() => checkIn(order)}>
            {label('Check in')}
          </Button>
        )}
        <Button
          look={ButtonLook.SECONDARY}
          size={ButtonSize.SMALL}
          onClick={() =>
            appHistory.push(fillPath(pagePaths.OrderHistoryDetails, { id: orderNumber }))
          }
        >
          {label('See details')}
        </Button>
      </div>
    </Card>
  )
}
