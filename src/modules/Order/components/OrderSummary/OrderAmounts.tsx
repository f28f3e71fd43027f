/*
 * Lists what an order costs: subtotal, tax, delivery, a promotion if there is one, and the total.
 * The rows are first built as plain data, then filtered and drawn by one piece of markup. Without
 * amounts the rows stand there with empty values and the list is marked as busy; when the amounts
 * come in, the same live region is filled, so that a screen reader can tell them.
 */
import clsx from 'clsx'
import type { ReactNode } from 'react'
import { InformationIcon } from '@/components/atoms/Icons/InformationIcon'
import { Tooltip } from '@/components/atoms/Tooltip/Tooltip'
import type { LangProps } from '@/helpers/languages/types'
import { getPrice } from '@/helpers/prices/getPrice'
import { withLang } from '../../context/withLang'
import { DeliveryOptionType } from '../../types/DeliveryOptionType'
import type { OrderDraft } from '../../types/OrderDraft'
import styles from './OrderAmounts.module.css'

export interface Amounts
  extends Partial<
    Pick<OrderDraft, 'total' | 'tax' | 'delivery' | 'promotionDiscount' | 'promotionName'>
  > {
  subTotal?: number
}

interface OrderAmountsProps {
  /** None while they are being worked out. */
  amounts?: Amounts
  deliveryOptionType?: string
  currency?: string
}

interface Row {
  name: string
  amount?: number
  sign?: string
  /** Explains the name. */
  hint?: ReactNode
  /** Begins a new part. */
  isFirst?: boolean
  isTotal?: boolean
  /** Only told to those who can't see the others. */
  isHidden?: boolean
}

const View = ({
  amounts,
  deliveryOptionType,
  currency,
  label,
  languageCode,
}: OrderAmountsProps & LangProps<'Order', 'OrderSummary'>) => {
  // delivery falls back to 0, so that its row has an amount even if none was given. The others may
  // stay undefined.
  const { total, subTotal, tax, delivery = 0, promotionDiscount, promotionName } = amounts ?? {}
  // Decides whether the delivery row can be seen. Without a delivery type, or with scan and go, it
  // stays in the list for screen readers.
  const isDelivered = deliveryOptionType && deliveryOptionType !== DeliveryOptionType.ScanAndGo
  const hint = promotionName && (
    <Tooltip id="tooltipPromotion" content={promotionName}>
      <InformationIcon />
    </Tooltip>
  )
  // The total has to come with the promotion already taken off: a total of 9 and a
  // promotionDiscount of 2 give 11 without promotion, then "- " and 2, then 9. Without a discount,
  // or with one of 0, both promotion rows are left out.
  const rows: Row[] = [
    { name: label('Ref: Subtotal'), amount: subTotal },
    { name: label('Ref: Tax'), amount: tax },
    { name: label('Ref: Delivery'), amount: delivery, isHidden: !isDelivered },
    ...(promotionDiscount
      ? [
          {
            name: label('Ref: Total without promotion'),
            amount: (total ?? 0) + promotionDiscount,
            isFirst: true,
          },
          { name: label('Ref: Promotion'), amount: promotionDiscount, sign: '- ', hint },
        ]
      : []),
    { name: label('Ref: Total'), amount: total, isFirst: true, isTotal: true },
  ]
  // Serves the filter as well as the cell: once there are amounts, a row for which this gives an
  // empty text is dropped.
  const write = ({ amount }: Row) => (amounts ? getPrice(amount, languageCode, currency) : '')

  return (
    <dl aria-live="polite" aria-busy={!amounts} className={styles.rows}>
      {rows
        // What nobody knows has no line; while the amounts are worked out, each keeps its place.
        .filter(row => !amounts || write(row))
        .map(row => (
          <div
            key={row.name}
            aria-atomic
            className={clsx(
              styles.row,
              row.isFirst && styles.first,
              row.isTotal ? 'bodyMBold' : 'bodySDefault',
              row.isHidden && 'sr-only',
            )}
          >
            <dt>
              {row.name}
              {row.hint}
            </dt>
            <dd className={clsx(!amounts && styles.pending)}>
              {row.sign}
              {write(row)}
            </dd>
          </div>
        ))}
    </dl>
  )
}

/** What an order costs, line by line. */
export const OrderAmounts = withLang(['OrderSummary'])(View)
