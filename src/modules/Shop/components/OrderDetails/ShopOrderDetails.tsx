/*
 * Shows one order in two columns: its key facts, and a card with the total above the costs and the
 * dishes. The outer view waits for the fetch and hands the loaded order to the inner one, which
 * can therefore rely on it being there. Amounts are shown as the order states them, except for
 * those of the lines, which are multiplied here.
 */
import { Card } from '@/components/atoms/Card/Card'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { List } from '@/components/organisms/List/List'
import { Layout } from '@/components/templates/Layout/Layout'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import { LoadablePage } from '@/components/templates/Loadable/LoadablePage'
import { TitledPage } from '@/components/templates/TitledPage/TitledPage'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { getPrice } from '@/helpers/prices/getPrice'
import { withLang } from '../../context/withLang'
import { getTaxRows } from '../../helpers/getTaxRows'
import { writePickupDate } from '../../helpers/writePickupDate'
import type { ShopOrder } from '../../types/ShopOrder'
import styles from './OrderDetails.module.css'

interface DetailsProps extends LangProps<'Shop', 'OrderDetails'> {
  order: ShopOrder
  currency?: string
}

/**
 * The same props, but with the order still wrapped in the state of its fetch.
 */
interface ShopOrderDetailsProps extends Omit<DetailsProps, 'order'> {
  order: Fetched<ShopOrder>
}

const Heading = ({ children }: { children: string }) => (
  <Title tag={TitleTag.H2} size={TitleSize.HEADLINES} className="mb-M">
    {children}
  </Title>
)

const Details = ({ order, currency, label, languageCode }: DetailsProps) => {
  // All amounts on the page go through this, so they share one language and currency.
  const write = (amount: number) => getPrice(amount, languageCode, currency)
  const keyInfo = [
    { id: 'id', label: label('Ref #'), value: order.orderId },
    { id: 'status', label: label('status', capitalize), value: order.status },
    {
      id: 'facilityName',
      label: label('from (followed by a location)', capitalize),
      value: order.facilityName,
    },
    {
      id: 'pickupDate',
      label: label('pickup', capitalize),
      value: writePickupDate(order.pickupDate, 'long'),
    },
  ]
  // The delivery fee is listed even when it is 0. The tax rows get the same writer, so their
  // amounts look like the others.
  const costs = [
    { id: 'delivery', label: label('Delivery fee'), value: write(order.delivery) },
    ...getTaxRows(order, {
      taxes: label('Taxes'),
      on: label('on (as in tax applicable on {amount})'),
      write,
    }),
  ]
  // The index serves as id, since the same dish can occur on more than one line, for instance with
  // different options.
  const lines = order.orderItems.map(({ name, quantity, price, consumerPrice }, id) => {
    // A consumer price that is absent or 0 gives way to the plain price. With a price of 4, no
    // consumer price and a quantity of 3, the line shows 4 as unit price and 12 as its amount.
    const unitPrice = consumerPrice || price
    return {
      id,
      label: (
        <>
          {quantity}x {name}
          <span className={`bodySDefault ${styles.unitPrice}`}>
            {label('Unit price')} {write(unitPrice)}
          </span>
        </>
      ),
      value: write(unitPrice * quantity),
    }
  })
  // The total comes from the order and isn't added up from the rows below it, so the two can't be
  // expected to follow each other when a row is changed here.
  return (
    <TitledPage title={label('Ref: Page title')} withNavBar={false}>
      <Layout
        secondColumn={
          <>
            <Heading>{label('Order content')}</Heading>
            <Card>
              <Title tag={TitleTag.H3} suffix={write(order.totalAmount)} className="mb-M">
                {label('Ref: Total')}
              </Title>
              <List
                items={[...costs, ...lines].map(row => ({ ...row, valueClassName: styles.amount }))}
              />
            </Card>
          </>
        }
      >
        <Heading>{label('Key info')}</Heading>
        <Card>
          <List items={keyInfo} />
        </Card>
      </Layout>
    </TitledPage>
  )
}

/**
 * The title is passed here as well, so that the page has its name before the order is there.
 */
const View = ({ order, ...props }: ShopOrderDetailsProps) => (
  <LoadablePage title={props.label('Ref: Page title')} {...order}>
    {known => <Details {...props} order={known} />}
  </LoadablePage>
)

/** One order: what it was, and what it cost. */
export const ShopOrderDetails = withLang(['OrderDetails'])(View)
