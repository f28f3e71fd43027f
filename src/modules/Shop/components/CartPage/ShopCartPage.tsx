/*
 * Lays the cart out as one list of tiles, split into a section for each sub cart; the current
 * section also holds the pickup form and the costs. Apart from one flag for a popup, all state
 * comes in through props, and presses go back out through change, onOpen and submit. An order goes
 * out only once a total and a pickup slot are both known. Lines that findTrouble picks out come
 * first: they get notices at the top, and the buttons for ordering stay away as long as there are
 * any.
 */
import { type ReactNode, useState } from 'react'
import { Button } from '@/components/atoms/Button/Button'
import { PickupIllustration } from '@/components/atoms/Illustrations/PickupIllustration'
import { DishPicture } from '@/components/atoms/Pictures/DishPicture'
import { Alert } from '@/components/molecules/Alert/Alert'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { ActionsBar } from '@/components/organisms/ActionsBar/ActionsBar'
import { focusField } from '@/components/organisms/Form/focusField'
import type { TileItem } from '@/components/organisms/TilesList/types'
import { Column } from '@/components/templates/Container/Column'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import { getFailureText } from '@/helpers/errors/getFailureText'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { getPrice } from '@/helpers/prices/getPrice'
import type { Facility } from '@/modules/Facilities/types/Facility'
import { MenuItemQtySetterContainer } from '../../containers/MenuItemQtySetterContainer'
import type { usePickup } from '../../containers/usePickup'
import { withLang } from '../../context/withLang'
import { describeOptions } from '../../helpers/describeOptions'
import { findTrouble } from '../../helpers/findTrouble'
import { getItemPrice } from '../../helpers/getItemPrice'
import { getProductPath } from '../../helpers/getProductPath'
import { isSameOrder } from '../../helpers/getSubCarts'
import type { CartChange } from '../../types/ShopAction'
import type { ShopCartItem, ShownOrder, SubCart, SubCartAddress } from '../../types/ShopCart'
import type { DraftAnswer } from '../../types/ShopDraftOrder'
import styles from './CartPage.module.css'
import { getSubCartTitle } from './getSubCartTitle'
import { getSubmitButtons } from './getSubmitButtons'
import { LineNotice } from './LineNotice'
import { OrderCosts } from './OrderCosts'
import { PickupForm } from './PickupForm'

interface ShopCartPageProps extends LangProps<'Shop', 'CartPage'> {
  facilities: Facility[]
  /**
   * None of them may be empty, since the title and the costs read the dish of the first line.
   */
  subCarts: SubCart[]
  /** The one whose section is open: it can be ordered. */
  current: SubCart
  /** What is to be said of earlier orders, and asked because of them. */
  notice: ReactNode
  question: ReactNode
  onOpen: (address: SubCartAddress) => void
  pickup: ReturnType<typeof usePickup>
  /** What the back end says that the current one costs. */
  price: DraftAnswer | undefined
  /**
   * Only the failure and the retry matter here, so the type leaves the data out.
   */
  saving: Omit<Fetched<unknown>, 'data'>
  /** What is being ordered. */
  sending: ShownOrder | undefined
  /**
   * With this and the next one both false there is no bar of actions, unless a failed save needs
   * its retry button.
   */
  canPayOnline: boolean
  canPayOnPickup: boolean
  currency?: string
  change: (change: CartChange) => void
  submit: (shown: ShownOrder) => void
}

const View = ({
  facilities,
  subCarts,
  current,
  notice,
  question,
  onOpen,
  pickup,
  price,
  saving,
  sending,
  canPayOnline,
  canPayOnPickup,
  currency,
  change,
  submit,
  label,
  languageCode,
}: ShopCartPageProps) => {
  const [isPickupMissing, setIsPickupMissing] = useState(false)
  // While an order is being sent, the quantities, the pickup form, the costs and the notices are
  // all locked, so that what is on screen can't drift away from what was submitted.
  const isLocked = sending !== undefined
  // Counts pieces rather than lines, and only those of the current sub cart: lines of 2 and 3 give
  // 5.
  const count = current.items.reduce((sum, { qty }) => sum + qty, 0)
  const { data: places, hasFailed: havePlacesFailed } = pickup.places
  // A slot alone isn't enough: as long as the places are unknown, the choice doesn't count as
  // made.
  const hasPickup = places !== undefined && pickup.choice.slotId !== undefined
  // The price of the back end goes first. During sending, the total that was submitted fills in
  // for it, so the buttons keep their amount. A total of 0 is kept too, as only undefined falls
  // through.
  const total = price?.total ?? sending?.total
  const write = (amount: number) => getPrice(amount, languageCode, currency)
  // Ties the sub cart to the very total that is on screen, so that submit receives the amount that
  // was shown.
  const shown = total !== undefined && hasPickup ? { subCart: current, total } : undefined
  const submitButtons = getSubmitButtons({
    isReady: shown !== undefined,
    count,
    total: total === undefined ? undefined : write(total),
    sending,
    canPayOnline,
    canPayOnPickup,
    // A press submits, asks for the pickup or does nothing. It does nothing while the places are
    // still loading, and also when the pickup is chosen but the total isn't known yet.
    onPress: paymentOnPickup => {
      if (shown) submit({ ...shown, paymentOnPickup })
      // Before they are there, nobody could choose one.
      else if (!hasPickup && (places || havePlacesFailed)) setIsPickupMissing(true)
    },
    label,
  })
  // Looks through all sub carts, so trouble in a closed section also takes the buttons away.
  const troubled = subCarts.flatMap(({ items }) => items).filter(findTrouble)
  // Options that come out as an empty text make way for the description of the dish itself. The
  // quantity setter is told not to remove a line at zero, so that lowering a quantity of 1 leaves
  // the line at 0 instead of taking its tile away.
  const toTile = (item: ShopCartItem): TileItem => ({
    id: item.id,
    title: item.menuItem.name,
    description: describeOptions(item) || item.menuItem.description,
    addendum: write(getItemPrice(item)),
    imgElement: <DishPicture address={item.menuItem.thumbnailUrl} />,
    linkPath: getProductPath('cartItem', item.id),
    cornerAction: {
      element: (
        <MenuItemQtySetterContainer
          menuItem={item.menuItem}
          cartItem={item}
          shouldRemoveFromCartWhenZeroQty={false}
          isLocked={isLocked}
        />
      ),
    },
  })
  const sections = subCarts.map(subCart => {
    const isCurrent = isSameOrder(subCart, current)
    // The list hands each section the tiles of all sub carts, and a tile knows only the id of its
    // line. This set lets the filter below find back its own.
    const ids = new Set(subCart.items.map(({ id }) => id))
    return {
      title: getSubCartTitle(subCart, { facilities, label, languageCode }),
      filter: (items: TileItem[]) => items.filter(({ id }) => ids.has(id)),
      // The section doesn't become current here: the parent has to pass the sub cart back as
      // current, and only then do the form and the costs move to it.
      onExpand: () => onOpen(subCart),
      beforeItems: isCurrent && (
        <div className={styles.before}>
          <PickupForm {...pickup} strDate={subCart.strDate} isLocked={isLocked} />
        </div>
      ),
      afterItems: isCurrent && (
        <OrderCosts
          menuItem={subCart.items[0].menuItem}
          price={price}
          currency={currency}
          isLocked={isLocked}
          clearCart={() => change({ type: 'CART_CLEAR' })}
        />
      ),
    }
  })

  // A single sub cart can't be folded, as nothing else would be there to open. The actions go by
  // rank: none with troubled lines, then a retry after a failed save, then the ways to order. The
  // error message follows the same rank, so it never stands without its retry button.
  return (
    <ListPage
      title={label('Ref: Page title')}
      withNavBar={false}
      listTopContent={
        <>
          {notice}
          {troubled.map(item => (
            <LineNotice key={item.id} item={item} change={change} isLocked={isLocked} />
          ))}
        </>
      }
      items={subCarts.flatMap(({ items }) => items).map(toTile)}
      sections={sections}
      config={{
        collapsibleSections: subCarts.length > 1,
        singleExpandedSection: true,
        disableInfiniteScroll: true,
      }}
      aside={
        <Column.Complementary>
          <PickupIllustration />
        </Column.Complementary>
      }
      actions={
        troubled.length > 0 ? undefined : saving.hasFailed ? (
          <ActionsBar>
            <Button onClick={saving.onRetry}>{label('retry', capitalize)}</Button>
          </ActionsBar>
        ) : (
          (canPayOnline || canPayOnPickup) && <ActionsBar>{submitButtons}</ActionsBar>
        )
      }
    >
      {saving.hasFailed && troubled.length === 0 && (
        <Notification look={NotificationLook.ERROR} title={label(getFailureText())} />
      )}
      {/* It changes on a button, which nobody hears. */}
      <span className="sr-only" aria-live="polite">
        {price && write(price.total)}
      </span>
      {question}
      <Alert
        isOpen={isPickupMissing}
        className="popup-warning"
        header={label('Ref: Popup header for missing required fields in a form')}
        message={label('Please select pickup information.')}
        buttons={[label('ok', capitalize)]}
        onDidDismiss={() => {
          // Leads to the first thing that is still missing: the place when there is no spot yet,
          // otherwise the time.
          focusField(pickup.choice.spot ? 'pickupTime' : 'pickupPlace')
          setIsPickupMissing(false)
        }}
      />
    </ListPage>
  )
}

/** What is in the cart, how it is picked up, and the ways to order it. */
export const ShopCartPage = withLang(['CartPage'])(View)
