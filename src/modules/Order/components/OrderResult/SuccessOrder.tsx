/*
 * Shows the page that confirms an order, with its details, its amounts, and buttons to the order's
 * own page and to home. The draft supplies the id and the amounts; the cart supplies the date, the
 * items and the chosen way of delivery. That delivery type picks the text and the picture, and
 * goes on to OrderInfoCard and OrderSummary as well, so that all parts speak of the same one.
 * Nothing is loaded or changed here.
 */
import type { ComponentType } from 'react'
import { Button } from '@/components/atoms/Button/Button'
import { EatInIllustration } from '@/components/atoms/Illustrations/EatInIllustration'
import { PickupIllustration } from '@/components/atoms/Illustrations/PickupIllustration'
import { ScanAndGoIllustration } from '@/components/atoms/Illustrations/ScanAndGoIllustration'
import { SuccessIllustration } from '@/components/atoms/Illustrations/SuccessIllustration'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { ContentDetailsPage } from '@/components/templates/ContentDetailsPage/ContentDetailsPage'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { fillPath } from '@/helpers/navigation/fillPath'
import { homePath } from '@/helpers/navigation/homePath'
import { getOwn } from '@/helpers/records/getOwn'
import { pagePaths } from '../../config'
import { withLang } from '../../context/withLang'
import { getMenuItemQuantity } from '../../helpers/cart/getMenuItemQuantity'
import { getPickupTime } from '../../helpers/cart/getPickupTime'
import { DeliveryOptionType } from '../../types/DeliveryOptionType'
import type { OrderCart } from '../../types/OrderCart'
import type { OrderDraft } from '../../types/OrderDraft'
import { OrderInfoCard } from '../OrderInfoCard/OrderInfoCard'
import { OrderSummary } from '../OrderSummary/OrderSummary'

interface SuccessOrderProps {
  draft: OrderDraft
  cart: OrderCart
  facilityName?: string
  currency?: string
}

/**
 * What the page says and shows for one way of getting an order. The texts are literal types, so
 * that label accepts them as keys.
 */
interface Thanks {
  text: 'Ref: Text for pickup' | 'Ref: Text for dinein' | 'Ref: Text for scan&go'
  Picture: ComponentType
}

/**
 * Looked up by the delivery type of the cart. The key is a plain string, so a type without an
 * entry can be looked up too; a new way of delivery needs an entry here to get a text and a
 * picture of its own.
 */
const thanks: Record<string, Thanks> = {
  [DeliveryOptionType.PickupOption]: { text: 'Ref: Text for pickup', Picture: PickupIllustration },
  [DeliveryOptionType.DineIn]: { text: 'Ref: Text for dinein', Picture: EatInIllustration },
  [DeliveryOptionType.ScanAndGo]: {
    text: 'Ref: Text for scan&go',
    Picture: ScanAndGoIllustration,
  },
}

/**
 * orderId is split off for the link to the details. The rest of the draft goes to OrderSummary as
 * the amounts, with subtotal passed once more as subTotal, the name that OrderAmounts reads;
 * without that copy the subtotal would be unknown there.
 */
const View = ({
  draft: { orderId, ...amounts },
  cart,
  facilityName,
  currency,
  label,
}: SuccessOrderProps & LangProps<'Order', 'SuccessOrder'>) => {
  // The empty object lets the fields of pickupInformation be read below when the cart has none;
  // they are then undefined.
  const { pickupInformation = {}, selectedFulfillmentType } = cart
  // The fallback keeps the destructuring from throwing when no fulfillment type was chosen. For a
  // type without an entry in thanks, text is undefined, so its paragraph drops out, and Picture
  // becomes SuccessIllustration.
  const { type: deliveryOptionType = '' } = selectedFulfillmentType ?? {}
  // An order that comes in any other way is confirmed as well.
  const { text, Picture = SuccessIllustration } = getOwn(thanks, deliveryOptionType) ?? {}
  return (
    <ContentDetailsPage
      hideBackButton
      header={{
        image: <Picture />,
        children: (
          <Title tag={TitleTag.H1} size={TitleSize.HEADLINES}>
            {label('Ref: Order confirmed')}
          </Title>
        ),
      }}
      actions={[
        <Button
          key="details"
          onClick={() => appHistory.push(fillPath(pagePaths.OrderHistoryDetails, { id: orderId }))}
        >
          {label('See details', capitalize)}
        </Button>,
        <Button key="home" onClick={() => appHistory.push(homePath)}>
          {label('Go to home', capitalize)}
        </Button>,
      ]}
    >
      {text && <p className="bodySBold icon_primary">{label(text)}</p>}
      <OrderInfoCard
        facilityName={facilityName}
        pickupDate={getPickupTime(pickupInformation)}
        day={cart.date}
        pickupLocation={pickupInformation.pickupSpotName}
        deliveryOptionType={deliveryOptionType}
        phoneNumber={pickupInformation.pickupPhoneNumber}
        instructions={pickupInformation.pickupInstructions}
      />
      <OrderSummary
        amounts={{ ...amounts, subTotal: amounts.subtotal }}
        deliveryOptionType={deliveryOptionType}
        productsCount={getMenuItemQuantity(cart.menuPortionItems)}
        currency={currency}
      />
    </ContentDetailsPage>
  )
}

/** Confirms an order, and says how one gets it. */
export const SuccessOrder = withLang(['SuccessOrder'])(View)
