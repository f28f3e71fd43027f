/*
 * Lists delivery and taxes below the dishes, followed by the buttons to go on shopping or to clear
 * the cart. The rows are worked out from the priced draft on each render, so they are absent until
 * there is a price. Clearing takes two steps: the button opens an alert, and its confirming button
 * calls the parent's handler.
 */
import { useState } from 'react'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { ButtonSize } from '@/components/atoms/Button/ButtonSize'
import { Card } from '@/components/atoms/Card/Card'
import { CartIcon } from '@/components/atoms/Icons/CartIcon'
import { TrashCanIcon } from '@/components/atoms/Icons/TrashCanIcon'
import { Alert } from '@/components/molecules/Alert/Alert'
import { List } from '@/components/organisms/List/List'
import type { LangProps } from '@/helpers/languages/types'
import { getMenuPath } from '@/helpers/modules/paths/getMenuPath'
import { appHistory } from '@/helpers/navigation/appHistory'
import { getPrice } from '@/helpers/prices/getPrice'
import { withLang } from '../../context/withLang'
import { getTaxRows } from '../../helpers/getTaxRows'
import type { DraftAnswer } from '../../types/ShopDraftOrder'
import type { ShopMenuItem } from '../../types/ShopMenu'
import styles from './CartPage.module.css'

interface OrderCostsProps extends LangProps<'Shop', 'CartPage'> {
  /** One of the dishes: the way back leads to its menu. */
  menuItem: ShopMenuItem
  /** As soon as the order is priced. */
  price: DraftAnswer | undefined
  /**
   * Handed to the price formatter as it is, also when undefined.
   */
  currency?: string
  /**
   * Blocks clearing the cart; shopping can go on, as that button isn't disabled.
   */
  isLocked: boolean
  clearCart: () => void
}

const View = ({
  menuItem: { facilityId, strDate, moment },
  price,
  currency,
  isLocked,
  clearCart,
  label,
  languageCode,
}: OrderCostsProps) => {
  // Reset whenever the alert is dismissed, by whichever button, so that it can be opened again.
  const [isAsked, setIsAsked] = useState(false)
  // One formatter for delivery and tax rows, so that both use the same language and currency.
  const write = (amount: number) => getPrice(amount, languageCode, currency)
  // Rows are marked as hidden, not left out. A delivery fee of 0 or less is hidden; tax rows are
  // hidden when the tax is 0 and there is no tax list. With a list they show even at a tax of 0.
  const rows = price
    ? [
        {
          id: 'delivery',
          label: label('Delivery fee'),
          value: write(price.delivery),
          hide: price.delivery <= 0,
        },
        ...getTaxRows(price, {
          taxes: label('Taxes'),
          on: label('on (followed by a date)'),
          write,
        }).map(row => ({ ...row, hide: price.tax === 0 && !price.taxArray })),
      ]
    : []
  // The card is drawn if at least one row is visible: with delivery 0, tax 0 and no tax list there
  // would be an empty frame. A delivery fee of 2 alone is enough to show it.
  return (
    <div className={styles.order}>
      {rows.some(({ hide }) => !hide) && (
        <Card>
          <List items={rows} />
        </Card>
      )}
      <div className={styles.ways}>
        <Button
          look={ButtonLook.SECONDARY}
          size={ButtonSize.SMALL}
          affix={CartIcon}
          contentCenterAlign
          onClick={() => appHistory.push(getMenuPath({ facilityId, strDate, moment }))}
        >
          {label('Continue shopping')}
        </Button>
        <Button
          look={ButtonLook.TERTIARY}
          size={ButtonSize.SMALL}
          affix={TrashCanIcon}
          contentCenterAlign
          disabled={isLocked}
          onClick={() => setIsAsked(true)}
        >
          {label('Clear cart')}
        </Button>
      </div>
      <Alert
        isOpen={isAsked}
        header={label('Clear cart')}
        message={label('Ref: All dishes are removed')}
        buttons={[
          label('cancel'),
          { text: label('Clear cart'), destroys: true, handler: clearCart },
        ]}
        onDidDismiss={() => setIsAsked(false)}
      />
    </div>
  )
}

/** What comes to the price of the dishes, and the ways out of the cart. */
export const OrderCosts = withLang(['CartPage'])(View)
