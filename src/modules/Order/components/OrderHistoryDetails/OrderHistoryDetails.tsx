/*
 * Shows one placed order in full. The outer view waits for the fetched order and hands it to the
 * inner one, which works out the discount and writes the states, the sums and a tile for each
 * line. Most of it comes from the order itself; the lines as they were sent only add what size was
 * chosen. The side column shows how to get the order.
 */
import { CartIcon } from '@/components/atoms/Icons/CartIcon'
import { PaymentStatusIcon } from '@/components/atoms/Icons/PaymentStatusIcon'
import { DishPicture } from '@/components/atoms/Pictures/DishPicture'
import { Status } from '@/components/atoms/Status/Status'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { Tile } from '@/components/organisms/Tile/Tile'
import { TileStack } from '@/components/organisms/Tile/TileStack'
import { TagColor } from '@/components/organisms/Tile/TileTags'
import { Column } from '@/components/templates/Container/Column'
import { Container } from '@/components/templates/Container/Container'
import { type Fetched, Loadable } from '@/components/templates/Loadable/Loadable'
import { TitledPage } from '@/components/templates/TitledPage/TitledPage'
import { runtimeKey } from '@/helpers/languages/runtimeKey'
import type { LangProps } from '@/helpers/languages/types'
import { getPrice } from '@/helpers/prices/getPrice'
import { withLang } from '../../context/withLang'
import { buildSizeTag } from '../../helpers/buildSizeTag'
import { getMenuItemQuantity } from '../../helpers/cart/getMenuItemQuantity'
import { findOrderedLine } from '../../helpers/findOrderedLine'
import { writeOrderTitle } from '../../helpers/writeOrderTitle'
import type { OrderCartItem } from '../../types/OrderCart'
import type { PlacedOrder } from '../../types/PlacedOrder'
import { OrderInfoCard } from '../OrderInfoCard/OrderInfoCard'
import { OrderSummary } from '../OrderSummary/OrderSummary'
import styles from './OrderHistoryDetails.module.css'

interface DetailsProps extends LangProps<'Order', 'OrderHistoryDetails'> {
  order: PlacedOrder
  /** Its lines as they were sent, where this device still knows them. */
  sent?: OrderCartItem[]
  facilityName?: string
  currency?: string
}

/**
 * The same as for the details, but with an order that may still be loading or have failed.
 */
interface OrderHistoryDetailsProps extends Omit<DetailsProps, 'order'> {
  order: Fetched<PlacedOrder>
}

/**
 * Not wrapped for its texts: it gets the label and the language from the outer view. Without sent
 * lines it works the same, only the tags for sizes are missing.
 */
const Details = ({
  order,
  sent = [],
  facilityName,
  currency,
  label,
  languageCode,
}: DetailsProps) => {
  const { orderId, status, isPaid, orderItems, totalAmount: total, subTotal, tax, delivery } = order
  // The history names no promotion: it is what the total is lower by.
  const sum = (subTotal ?? 0) + (tax ?? 0) + (delivery ?? 0)
  // With a subtotal of 20, a tax of 2 and a delivery of 3 the sum is 25, so a total of 22.5 gives
  // a discount of 2.5. Without a total the sum stands in for it and the discount is 0, and so it
  // is when the total is higher. Rounding to cents removes the tiny remainders of adding
  // fractions.
  const promotionDiscount = Math.max(0, Math.round((sum - (total ?? sum)) * 100) / 100)
  // The status comes from the back end, so its text is looked up by a key built at run time.
  // Getting the key itself back is taken as a sign that there is no text for it.
  const key = `Ref: ${status}`
  const text = label(runtimeKey(key))
  // Binds the language and the currency, so that all prices of the lines are written alike.
  const write = (amount?: number) => getPrice(amount, languageCode, currency)
  return (
    <Container>
      <Column.Main>
        <Title tag={TitleTag.H2} size={TitleSize.HEADLINES}>
          {writeOrderTitle(orderId, facilityName)}
        </Title>
        <div className={styles.states}>
          {/* A status that is new to the app shows as the back end names it. */}
          {status && <Status icon={<CartIcon />} status={text === key ? status : text} />}
          <Status
            icon={<PaymentStatusIcon />}
            status={label(isPaid ? 'Ref: Paid' : 'Ref: Not Paid')}
            inheritStyle={isPaid ? 'icon_success' : 'icon_danger'}
          />
        </div>
        <OrderSummary
          amounts={{ total, subTotal, tax, delivery, promotionDiscount }}
          deliveryOptionType={order.deliveryOptionType}
          productsCount={getMenuItemQuantity(orderItems)}
          currency={currency}
        />
        <TileStack>
          {orderItems.map((item, index) => {
            // The price is that of one: at 3.5 and a quantity of 2, the description says 3.5 and
            // the tag 7. A missing price leaves out both, while a price of 0 is still shown.
            const { name, price, quantity, imageUrl } = item
            // May find nothing, and then the tile has no tag for the size.
            const line = findOrderedLine(item, sent)
            return (
              <Tile
                key={index}
                title={`${quantity}x ${name}`}
                description={price !== undefined && `${label('Ref: Unit price')} ${write(price)}`}
                image={<DishPicture address={imageUrl} alt="" />}
                tags={[
                  ...(line ? buildSizeTag(line) : []),
                  ...(price === undefined
                    ? []
                    : [{ name: write(price * quantity), color: TagColor.DARK }]),
                ]}
              />
            )
          })}
        </TileStack>
      </Column.Main>
      <Column.Side className={styles.side}>
        <OrderInfoCard {...order} facilityName={facilityName} />
      </Column.Side>
    </Container>
  )
}

/**
 * The title of the page is there from the start; only the details wait for the order.
 */
const View = ({ order, ...props }: OrderHistoryDetailsProps) => (
  <TitledPage title={props.label('Ref: Order details title')} withNavBar={false}>
    <Loadable {...order}>{data => <Details {...props} order={data} />}</Loadable>
  </TitledPage>
)

/** One order: what became of it, what it cost, and how one gets it. */
export const OrderHistoryDetails = withLang(['OrderHistoryDetails'])(View)
