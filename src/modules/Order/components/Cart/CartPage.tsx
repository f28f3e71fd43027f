/*
 * Lays out the cart page from parts that the caller has already built: notice, lines, form, terms
 * and the ordering button arrive as nodes and are only put in their places. The page itself adds
 * the header, the way back to the menu and the amounts. It keeps no state, so what can be changed
 * or ordered is decided by whoever passes the nodes in.
 */
import type { ReactNode } from 'react'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { ButtonSize } from '@/components/atoms/Button/ButtonSize'
import { Card } from '@/components/atoms/Card/Card'
import { CartIcon } from '@/components/atoms/Icons/CartIcon'
import { MenuHeader } from '@/components/molecules/MenuHeader/MenuHeader'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { ActionsBar } from '@/components/organisms/ActionsBar/ActionsBar'
import { Column } from '@/components/templates/Container/Column'
import { Container } from '@/components/templates/Container/Container'
import { TitledPage } from '@/components/templates/TitledPage/TitledPage'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { getPrice } from '@/helpers/prices/getPrice'
import { withLang } from '../../context/withLang'
import { getProductsPath } from '../../helpers/getProductsPath'
import { ModuleContext } from '../../types/ModuleContext'
import type { OrderCart } from '../../types/OrderCart'
import type { OrderDraft } from '../../types/OrderDraft'
import type { OrderMenu } from '../../types/OrderMenu'
import { OrderAmounts } from '../OrderSummary/OrderAmounts'
import styles from './Cart.module.css'

interface CartPageProps {
  cart: OrderCart
  /**
   * Needed here only for the path of the button that leads back to the products.
   */
  menu: OrderMenu
  facilityName: string
  /** The priced cart, as soon as it is priced. */
  draft?: OrderDraft
  /**
   * Used both for the total in the header and for the amounts, so the two show the same currency.
   */
  currency?: string
  /** What is to be said of earlier orders. */
  notice: ReactNode
  /** Nothing can be ordered here, whatever is chosen. */
  isClosed: boolean
  /**
   * Goes into the main column, below the notices. It is shown for a closed restaurant too, as
   * isClosed only adds a message and hides nothing.
   */
  lines: ReactNode
  /**
   * Is wrapped in a card of its own in the side column, whereas the terms are placed there without
   * one.
   */
  form: ReactNode
  /** What has to be agreed to. */
  terms: ReactNode
  /** The button that orders. */
  action: ReactNode
}

/**
 * Before the cart is priced, the header gets no total and OrderAmounts gets undefined amounts.
 * Afterwards the draft is spread and its subtotal is repeated as subTotal, the spelling that
 * OrderAmounts takes: a subtotal of 20 is passed under both names. A falsy action leaves out the
 * whole ActionsBar, not just its content.
 */
const View = ({
  cart,
  menu,
  facilityName,
  draft,
  currency,
  notice,
  isClosed,
  lines,
  form,
  terms,
  action,
  label,
  languageCode,
}: CartPageProps & LangProps<'Order', 'Cart'>) => (
  <TitledPage title={label('Ref: Page title')} withNavBar={false}>
    <Container>
      <Column.Main>
        <MenuHeader
          title={facilityName}
          date={cart.date}
          moment={cart.moment}
          total={draft && getPrice(draft.total, languageCode, currency)}
        />
        {notice}
        {isClosed && (
          <Notification look={NotificationLook.ERROR} title={label('Service unavailable')}>
            {label('Ref: Cannot order')}
          </Notification>
        )}
        {lines}
        <div>
          <Button
            look={ButtonLook.SECONDARY}
            size={ButtonSize.SMALL}
            affix={CartIcon}
            contentCenterAlign
            onClick={() => appHistory.push(getProductsPath(ModuleContext.ORDER, menu))}
          >
            {label('Ref: Continue shopping')}
          </Button>
        </div>
      </Column.Main>
      <Column.Side className={styles.details}>
        <Card>{form}</Card>
        <Card>
          <OrderAmounts
            amounts={draft && { ...draft, subTotal: draft.subtotal }}
            deliveryOptionType={cart.selectedFulfillmentType?.type}
            currency={currency}
          />
        </Card>
        {terms}
      </Column.Side>
      {action && <ActionsBar>{action}</ActionsBar>}
    </Container>
  </TitledPage>
)

/** What somebody is about to order, how they get it, and what it costs. */
export const CartPage = withLang(['Cart'])(View)
