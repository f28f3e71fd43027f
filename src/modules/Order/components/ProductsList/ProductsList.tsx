/*
 * Builds the page for one facility and day in two stages: the outer component waits for the
 * facility, then the inner one draws the page, in which only the list of dishes waits for the
 * menu. Notices, header and facility dialog therefore don't depend on the menu having arrived. The
 * buttons for the facility and the printed menu are made here but handed down to Products, which
 * puts them beside its own filter button.
 */
import { type ReactNode, useState } from 'react'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { DocumentIcon } from '@/components/atoms/Icons/DocumentIcon'
import { InformationFilledIcon } from '@/components/atoms/Icons/InformationFilledIcon'
import { QrCodeIcon } from '@/components/atoms/Icons/QrCodeIcon'
import { RestaurantIcon } from '@/components/atoms/Icons/RestaurantIcon'
import { WarningIcon } from '@/components/atoms/Icons/WarningIcon'
import { EatInIllustration } from '@/components/atoms/Illustrations/EatInIllustration'
import { MenuHeader } from '@/components/molecules/MenuHeader/MenuHeader'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { ActionsBar } from '@/components/organisms/ActionsBar/ActionsBar'
import { Column } from '@/components/templates/Container/Column'
import { Container } from '@/components/templates/Container/Container'
import { type Fetched, Loadable } from '@/components/templates/Loadable/Loadable'
import { LoadablePage } from '@/components/templates/Loadable/LoadablePage'
import { TitledPage } from '@/components/templates/TitledPage/TitledPage'
import type { LangProps } from '@/helpers/languages/types'
import { openExternalUrl } from '@/helpers/links/openExternalUrl'
import { FacilityDetailsModal } from '@/modules/Facilities/context/FacilityDetailsModal'
import type { Facility } from '@/modules/Facilities/types/Facility'
import { ViewCartButtonContainer } from '../../containers/cart/ViewCartButtonContainer'
import { withLang } from '../../context/withLang'
import type { OrderAllergen } from '../../types/MenuAllergen'
import type { OrderMenu } from '../../types/OrderMenu'
import { OldMenuNotice } from '../OldMenuNotice/OldMenuNotice'
import { Products } from './Products'

interface ProductsListProps extends LangProps<'Order', 'ProductsList' | 'MenuTile'> {
  facility: Facility
  date: string
  /**
   * May carry data and a failure at once: then the dishes are still shown, with a notice above
   * them that offers to retry.
   */
  menu: Fetched<OrderMenu>
  allergens: OrderAllergen[]
  /**
   * Only decides whether the notification is shown; the cart buttons go by isOrderable of the menu
   * instead.
   */
  isOrderingPossible: boolean
  /** The printed menu: no address until that is known, no record where there is none. */
  menuCard?: { url?: string }
  /** What else has to be said first. */
  notices: ReactNode
  /** Where the guest sits who has read the code of a table. */
  tableNumber?: string
  /** There is something in the cart. */
  hasCart: boolean
  /** Where things lie on a shelf, and get into the cart by their codes. */
  openScanner?: () => void
  /**
   * Counts as absent when empty. Without it and without a cart, the bar at the bottom isn't drawn.
   */
  scanner: ReactNode
}

/**
 * Gets a facility that is already loaded, so it can use its title without a check. Hooks belong
 * here rather than in the outer component only if they need that facility or the page itself.
 */
const Dishes = ({
  facility,
  date,
  menu,
  allergens,
  isOrderingPossible,
  menuCard,
  notices,
  tableNumber,
  hasCart,
  openScanner,
  scanner,
  label,
}: ProductsListProps) => {
  // Held here because the button that opens the dialog is drawn inside Products, while the dialog
  // stands beside it on the page.
  const [isFacilityModalOpen, setIsFacilityModalOpen] = useState(false)
  // Two buttons at most, which is the limit Products sets. The one for the printed menu has three
  // states: no menuCard gives no button, an empty record gives a disabled one, and a record with a
  // url gives one that opens it. Both need a key, as they end up in an array.
  const actions = [
    <Button
      key="facility"
      look={ButtonLook.TERTIARY}
      affix={InformationFilledIcon}
      aria-haspopup="dialog"
      onClick={() => setIsFacilityModalOpen(true)}
    >
      {label('Ref: Facility details')}
    </Button>,
    ...(menuCard
      ? [
          <Button
            key="card"
            look={ButtonLook.TERTIARY}
            affix={DocumentIcon}
            disabled={!menuCard.url}
            onClick={() => menuCard.url && openExternalUrl(menuCard.url, '_system')}
          >
            {label('Ref: Menu card')}
          </Button>,
        ]
      : []),
  ]

  // Products is keyed by the id of the menu, so another menu mounts it afresh. That matters
  // because useProducts reads the kept filters only on its first render: without the key, the
  // search and filters of the previous menu would stay in place. Inside Loadable, menu means the
  // loaded data and hides the outer menu, which also carries the loading state. The bar at the
  // bottom needs an orderable menu as well as a cart or a scanner to show.
  return (
    <TitledPage title={label('Ref: Page title')} withNavBar={false}>
      <Container>
        <Column.Main>
          {notices}
          {menu.data && menu.hasFailed && <OldMenuNotice onRetry={menu.onRetry} />}
          {!isOrderingPossible && (
            <Notification
              look={NotificationLook.INFO}
              icon={<WarningIcon />}
              title={label('Service unavailable')}
            >
              {label('Ref: Ordering unavailable')}
            </Notification>
          )}
          <MenuHeader
            title={facility.title}
            date={date}
            notes={[
              ...(menu.data?.isScanAndGo
                ? [{ icon: <QrCodeIcon />, text: label('Ref: Scan&Go') }]
                : []),
              ...(tableNumber
                ? [
                    {
                      icon: <RestaurantIcon />,
                      text: label('Ref: Table', { end: 'colon' }) + tableNumber,
                    },
                  ]
                : []),
            ]}
          />
          <Loadable {...menu}>
            {menu => (
              <Products
                key={menu.id}
                menu={menu}
                allergens={allergens}
                actions={actions}
                openScanner={openScanner}
              />
            )}
          </Loadable>
          <FacilityDetailsModal
            title={label('Ref: Facility details')}
            isOpen={isFacilityModalOpen}
            onDismiss={() => setIsFacilityModalOpen(false)}
            facility={facility}
            label={label}
          />
        </Column.Main>
        <Column.Complementary>
          <EatInIllustration />
        </Column.Complementary>
        {(hasCart || scanner) && menu.data?.isOrderable && (
          <ActionsBar>
            {hasCart && (
              <ViewCartButtonContainer>{label('Ref: View in cart')}</ViewCartButtonContainer>
            )}
            {scanner}
          </ActionsBar>
        )}
      </Container>
    </TitledPage>
  )
}

/**
 * The facility comes in as a fetched value and goes on as a plain one, hence the changed type. The
 * label stays within props because it is needed here for the title and again by Dishes.
 */
const View = ({
  facility,
  ...props
}: Omit<ProductsListProps, 'facility'> & { facility: Fetched<Facility> }) => (
  <LoadablePage title={props.label('Ref: Page title')} {...facility}>
    {known => <Dishes {...props} facility={known} />}
  </LoadablePage>
)

/** The dishes of one restaurant on one day. */
export const ProductsList = withLang(['ProductsList', 'MenuTile'])(View)
