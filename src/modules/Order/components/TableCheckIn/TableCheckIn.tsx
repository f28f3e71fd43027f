/*
 * Lays out the page a guest reaches at a table: a notice on top, a welcome with restaurant and
 * table, the pending orders, and a button to the menu. All data comes in as props, and the page
 * itself changes nothing. Loadable takes the fetching state of the orders and hands the loaded
 * list to a function that draws one card for each order. A check-in travels the other way, from
 * the button of a card through checkIn to the parent.
 */
import type { ReactNode } from 'react'
import { ButtonLook } from '@/components/atoms/Button/Button'
import { TableIllustration } from '@/components/atoms/Illustrations/TableIllustration'
import { Title, TitleTag } from '@/components/atoms/Title/Title'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { BottomBarPosition, BottomBarType } from '@/components/organisms/ActionsBar/types'
import { Layout } from '@/components/templates/Layout/Layout'
import { MainWidth } from '@/components/templates/Layout/MainWidth'
import { type Fetched, Loadable } from '@/components/templates/Loadable/Loadable'
import { TitledPage } from '@/components/templates/TitledPage/TitledPage'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { fillPath } from '@/helpers/navigation/fillPath'
import { pagePaths } from '../../config'
import { withLang } from '../../context/withLang'
import type { PendingOrder } from '../../types/PendingOrder'
import { PendingOrderCard } from './PendingOrderCard'
import styles from './TableCheckIn.module.css'

interface TableCheckInProps {
  /**
   * Needed just for the address of the menu; the welcome uses facilityName and tableNumber.
   */
  outletId: string
  facilityName?: string
  tableNumber?: string
  /**
   * Spread into Loadable as a whole, so its fields have to be props that Loadable understands. An
   * empty list draws nothing, not even the heading.
   */
  orders: Fetched<PendingOrder[]>
  /**
   * Handed on to the cards as it is; if it is absent, they leave out their check-in button.
   */
  checkIn?: (order: PendingOrder) => void
  /** The numbers of the orders for which that is on its way. */
  checkingIn: number[]
  /** What has to be said first. */
  notice: ReactNode
}

/**
 * The order number is turned into a number before it is looked up in checkingIn, because includes
 * compares strictly: "12" would not be found in [12]. The same order number is the React key, so
 * it must not occur twice in the list.
 */
const View = ({
  outletId,
  facilityName,
  tableNumber,
  orders,
  checkIn,
  checkingIn,
  notice,
  label,
  languageCode,
}: TableCheckInProps & LangProps<'Order', 'TableCheckIn'>) => {
  // There, nobody is led back to here.
  const menuPath = `${fillPath(pagePaths.MenuListWithOutlet, { outletId })}?showMenu=true`
  return (
    <TitledPage title={label('Table Check-in')}>
      <Layout
        mainWidth={MainWidth.WIDE}
        topContent={notice}
        bottomBar={{
          type: BottomBarType.ACTIONS_BAR,
          position: BottomBarPosition.DYNAMIC,
          actions: [
            {
              label: label('See the menu'),
              look: ButtonLook.SECONDARY,
              // Pushed, not replaced, so this page stays in the history behind the menu.
              action: () => appHistory.push(menuPath),
            },
          ],
        }}
      >
        <Notification
          look={NotificationLook.MESSAGE}
          title={facilityName && `${label('Welcome at')} ${facilityName}`}
          img={<TableIllustration />}
        >
          {tableNumber && `${label('Table number')} ${tableNumber}`}
        </Notification>
        <Loadable {...orders}>
          {list =>
            list.length > 0 && (
              <div className={styles.orders}>
                <Title tag={TitleTag.H1}>{label('Ref: list title')}</Title>
                {list.map(order => (
                  <PendingOrderCard
                    key={order.orderNumber}
                    isCheckingIn={checkingIn.includes(Number(order.orderNumber))}
                    {...{ order, checkIn, label, languageCode }}
                  />
                ))}
              </div>
            )
          }
        </Loadable>
      </Layout>
    </TitledPage>
  )
}

/** Welcomes a guest at their table, and has what they ordered before brought there. */
export const TableCheckIn = withLang(['TableCheckIn'])(View)
