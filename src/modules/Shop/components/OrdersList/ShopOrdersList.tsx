/*
 * Lists the orders of somebody as tiles that lead to the page of each order. The state of the
 * fetch goes to the list page as a whole, together with the tiles made of its data, and an empty
 * result offers a way to the products.
 */
import { Button } from '@/components/atoms/Button/Button'
import { ViewOrderIcon } from '@/components/atoms/Icons/ViewOrderIcon'
import { EmptyIllustration } from '@/components/atoms/Illustrations/EmptyIllustration'
import { PickupIllustration } from '@/components/atoms/Illustrations/PickupIllustration'
import type { TileItem } from '@/components/organisms/TilesList/types'
import { Column } from '@/components/templates/Container/Column'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { fillPath } from '@/helpers/navigation/fillPath'
import { pagePaths } from '../../config'
import { withLang } from '../../context/withLang'
import { writePickupDate } from '../../helpers/writePickupDate'
import type { ShopOrder } from '../../types/ShopOrder'

/**
 * Texts come from two sets, so withLang below has to name the same two.
 */
interface ShopOrdersListProps extends LangProps<'Shop', 'OrdersList' | 'CartPage'> {
  orders: Fetched<ShopOrder[]>
}

const View = ({ orders, label }: ShopOrdersListProps) => {
  const toTile = ({ orderId, status, pickupDate, facilityName }: ShopOrder): TileItem => {
    // The tile and the icon in its corner share this path, so both lead to the same order.
    const linkPath = fillPath(pagePaths.OrderDetails, { id: orderId })
    // Empty parts are dropped before joining, so that no loose dash remains: without a facility
    // name only the pickup date is shown.
    return {
      id: orderId,
      title: `#${orderId} - ${status}`,
      addendum: [writePickupDate(pickupDate), facilityName].filter(Boolean).join(' - '),
      linkPath,
      cornerAction: {
        element: <ViewOrderIcon title={label('See more')} />,
        link: { to: linkPath },
      },
    }
  }
  // Until the data is there the items are undefined, which differs from an empty list: that one
  // means that there are no orders.
  return (
    <ListPage
      title={label('Ref: Page title')}
      fetched={orders}
      items={orders.data?.map(toTile)}
      noResults={{
        icon: <EmptyIllustration />,
        title: label('Ref: There are none'),
        button: (
          <Button onClick={() => appHistory.push(pagePaths.ProductsList)}>
            {label('Start shopping')}
          </Button>
        ),
      }}
      aside={
        <Column.Complementary>
          <PickupIllustration />
        </Column.Complementary>
      }
    />
  )
}

/** What somebody has ordered from the shop, in the order of the back end. */
export const ShopOrdersList = withLang(['OrdersList', 'CartPage'])(View)
