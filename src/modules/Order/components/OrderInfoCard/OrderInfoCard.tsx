/*
 * Gathers what is known about getting an order into one card. Each possible row is paired with its
 * value, rows without one are dropped, and the time becomes the title. With neither rows nor a
 * time there is no card at all, so callers can pass on whatever they have.
 */
import { Card } from '@/components/atoms/Card/Card'
import { TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { List } from '@/components/organisms/List/List'
import { formatDateTimeWithWeekday } from '@/helpers/dates/formatDateTimeWithWeekday'
import { formatDateWithWeekday } from '@/helpers/dates/formatDateWithWeekday'
import { parseLocalDate } from '@/helpers/dates/parseLocalDate'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { getOwn } from '@/helpers/records/getOwn'
import { withLang } from '../../context/withLang'
import { DeliveryOptionType } from '../../types/DeliveryOptionType'

interface OrderInfoCardProps {
  facilityName?: string
  /** With its time. */
  pickupDate?: string | null
  /** Said where there is no time. */
  day?: string
  pickupLocation?: string | null
  deliveryOptionType?: string
  phoneNumber?: string
  instructions?: string
}

/**
 * Only these types have a text; any other gets no row.
 */
const orderTypes = {
  [DeliveryOptionType.PickupOption]: 'Ref: Pickup',
  [DeliveryOptionType.DineIn]: 'Ref: Eat-in',
  [DeliveryOptionType.ScanAndGo]: 'Ref: Scan&Go',
} as const

const View = ({
  facilityName,
  pickupDate,
  day,
  pickupLocation,
  deliveryOptionType = '',
  phoneNumber,
  instructions,
  label,
  languageCode,
}: OrderInfoCardProps & LangProps<'Order', 'OrderInfoCard'>) => {
  // What is scanned is taken along at once, so neither a pickup place nor a time in the title is
  // shown for it.
  const isTaken = deliveryOptionType === DeliveryOptionType.ScanAndGo
  // The type is a plain string, empty by default, so the lookup may well find nothing.
  const type = getOwn<(typeof orderTypes)[keyof typeof orderTypes]>(orderTypes, deliveryOptionType)
  // The full pickup date wins over the day. If it is null or empty, the day is written without a
  // time, and without either there is no title.
  const time = pickupDate
    ? formatDateTimeWithWeekday(parseLocalDate(pickupDate, true), languageCode)
    : day && formatDateWithWeekday(parseLocalDate(day), languageCode)
  // The order here is that on the card. The constant types keep each key a literal, which the
  // label function can check.
  const rows = [
    { id: 'facilityName', key: 'Ref: from', value: facilityName },
    { id: 'location', key: 'Ref: location', value: !isTaken && pickupLocation },
    { id: 'orderType', key: 'Ref: Order type', value: type && label(type) },
    { id: 'phone', key: 'Ref: Phone', value: phoneNumber },
    { id: 'instructions', key: 'Ref: Instructions', value: instructions },
  ] as const
  // Empty strings are dropped just like missing values and the false that a hidden location gives.
  const items = rows.flatMap(({ id, key, value }) =>
    value ? { id, label: label(key, capitalize), value } : [],
  )
  // A time alone is enough to keep the card.
  if (items.length === 0 && !time) return null
  return (
    <Card
      title={
        time && !isTaken
          ? {
              tag: TitleTag.H2,
              size: TitleSize.HEADLINEXS,
              children: `${label('Ref: Header')} ${time}`,
            }
          : undefined
      }
    >
      <List items={items} />
    </Card>
  )
}

/** Where and how somebody gets what they have ordered. What is not known is left out. */
export const OrderInfoCard = withLang(['OrderInfoCard'])(View)
