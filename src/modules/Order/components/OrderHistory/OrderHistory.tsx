/*
 * Shows the orders of a user in two groups, one to come and one past. Each fetched order is turned
 * into a tile that carries its group, and the filter then shows the tiles of the chosen group
 * only. Both groups are sorted before they are joined into one list, so the filter has no sorting
 * to do. The chosen filtering is state of this component, because the text for an empty list
 * depends on it too.
 */
import { useMemo, useState } from 'react'
import { ShoppingBagIcon } from '@/components/atoms/Icons/ShoppingBagIcon'
import { PickupIllustration } from '@/components/atoms/Illustrations/PickupIllustration'
import { FilterDisplayType } from '@/components/organisms/Filters/FilterDisplayType'
import { type Filtering, getSelectedValues } from '@/components/organisms/Filters/Filtering'
import { FilterPosition } from '@/components/organisms/Filters/FilterPosition'
import type { TileItem } from '@/components/organisms/TilesList/types'
import { Column } from '@/components/templates/Container/Column'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import { formatDateTimeWithWeekday } from '@/helpers/dates/formatDateTimeWithWeekday'
import { parseLocalDate } from '@/helpers/dates/parseLocalDate'
import type { LangProps } from '@/helpers/languages/types'
import { fillPath } from '@/helpers/navigation/fillPath'
import type { Facility } from '@/modules/Facilities/types/Facility'
import { pagePaths } from '../../config'
import { withLang } from '../../context/withLang'
import { writeOrderTitle } from '../../helpers/writeOrderTitle'
import type { PlacedOrder } from '../../types/PlacedOrder'
import { FacilityPicture } from '../FacilityPicture/FacilityPicture'

interface OrderHistoryProps {
  orders: Fetched<PlacedOrder[]>
  facilities: Facility[] | null | undefined
}

const HistoricalOrderType = {
  CurrentAndFuture: 'CurrentAndFuture',
  Past: 'Past',
} as const
type HistoricalOrderType = (typeof HistoricalOrderType)[keyof typeof HistoricalOrderType]

interface ListedOrder extends TileItem {
  orderType: HistoricalOrderType
}

/**
 * Both the filter and the reading of its state use this id, so they have to stay the same.
 */
const filterId = 'order_type_filter'
const { CurrentAndFuture, Past } = HistoricalOrderType

/**
 * An order without a pickup time counts as 0, the earliest of them all here: it lands among the
 * past orders, and there at the end.
 */
const getPickupTime = ({ pickupDate }: PlacedOrder) =>
  pickupDate ? parseLocalDate(pickupDate, true).getTime() : 0

/** Those that are still to come, the next one first, or the others, the last one first. */
const getOrdersOfType = (orders: PlacedOrder[], type: HistoricalOrderType) => {
  // Read once, so that all orders of one call are measured against the same moment.
  const now = Date.now()
  // It decides both the group and the direction. For past pickups at 10:00 and 12:00, the
  // difference is negative and the factor -1 turns it round, so 12:00 comes first; for coming ones
  // 10:00 does. The filter makes a new array, so sorting leaves the fetched orders in their order.
  const isPast = type === HistoricalOrderType.Past
  return orders
    .filter(order => getPickupTime(order) < now === isPast)
    .sort((a, b) => (getPickupTime(a) - getPickupTime(b)) * (isPast ? -1 : 1))
}

const View = ({
  orders,
  facilities,
  label,
  languageCode,
}: OrderHistoryProps & LangProps<'Order', 'OrderHistory'>) => {
  const [filtering, setFiltering] = useState<Filtering>({})
  const { data } = orders
  // The groups are worked out again when the orders, the facilities or the language change, not on
  // each render.
  const items = useMemo(() => {
    const toItem = (order: PlacedOrder, orderType: HistoricalOrderType): ListedOrder => {
      const { orderId, pickupDate, status } = order
      // The facilities may still be loading, or no longer include this one. The tile is then made
      // without the restaurant's name and with the general picture.
      const facility = facilities?.find(({ id }) => id === order.facilityId)
      return {
        id: `${orderId}`,
        orderType,
        title: writeOrderTitle(orderId, facility?.title),
        description:
          pickupDate && formatDateTimeWithWeekday(parseLocalDate(pickupDate, true), languageCode),
        addendum: status,
        // Nobody comes in time who can't read when.
        longTileTextVisible: true,
        imgElement: <FacilityPicture facility={facility} />,
        linkPath: fillPath(pagePaths.OrderHistoryDetails, { id: orderId }),
      }
    }
    // The group is written into each tile here, as the filter sees tiles and no orders. Without
    // data this gives an empty list.
    return [CurrentAndFuture, Past].flatMap(type =>
      getOrdersOfType(data ?? [], type).map(order => toItem(order, type)),
    )
  }, [data, facilities, languageCode])

  const filter = useMemo(
    () => ({
      filters: [
        {
          id: filterId,
          position: FilterPosition.NOT_IN_MODAL,
          displayType: FilterDisplayType.EXPANDED,
          options: [
            { value: CurrentAndFuture, label: label('Ref: Not past orders'), default: true },
            { value: Past, label: label('Ref: Past orders') },
          ],
          // Only the first selected value counts, since one group is shown at a time. The result
          // is the ids of the tiles to keep.
          apply: ([type]: string[]) =>
            items.filter(({ orderType }) => orderType === type).map(({ id }) => id),
        },
      ],
      initialFiltering: filtering,
      handleFilteringChange: setFiltering,
    }),
    [items, filtering, label],
  )
  // Needed for the words of the empty list alone; which tiles show is up to the filter above.
  const isPast = getSelectedValues(filtering, filterId).includes(Past)

  return (
    <ListPage
      title={label('Ref: Order history')}
      hasBackLink={false}
      fetched={orders}
      items={items}
      filter={filter}
      hideFilterTitle
      noResults={{
        icon: <ShoppingBagIcon width={32} height={32} />,
        title: label(isPast ? 'Ref: You have no past orders' : 'Ref: You have no future orders'),
      }}
      aside={
        <Column.Complementary>
          <PickupIllustration />
        </Column.Complementary>
      }
    />
  )
}

/** What somebody has ordered at a site. */
export const OrderHistory = withLang(['OrderHistory'])(View)
