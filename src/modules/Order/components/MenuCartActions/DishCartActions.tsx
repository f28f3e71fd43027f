/*
 * Joins the quantity controls on the page of a dish with the way to the cart. With a quantity of 0
 * only the controls show; from 1 on, the link to the cart and its styling come with them. The
 * price is passed on, and by it the controls know that they are on the dish's page.
 */
import clsx from 'clsx'
import type { LangProps } from '@/helpers/languages/types'
import { ViewCartButtonContainer } from '../../containers/cart/ViewCartButtonContainer'
import { withLang } from '../../context/withLang'
import styles from './DishCartActions.module.css'
import { MenuCartActions } from './MenuCartActions'

interface DishCartActionsProps {
  name: string
  /** Of one, as it was chosen. */
  price: string
  quantity: number
  add: () => void
  remove: () => void
  /** Whether the page may be left for the cart. */
  validate: () => boolean
  isLocked: boolean
}

const View = ({
  name,
  price,
  quantity,
  add,
  remove,
  validate,
  isLocked,
  label,
}: DishCartActionsProps & LangProps<'Order', 'MenuCartActions'>) => (
  <div className={clsx(quantity > 0 && styles.inCart)}>
    <MenuCartActions {...{ name, price, quantity, add, remove, isLocked }} />
    {quantity > 0 && (
      <ViewCartButtonContainer validate={validate}>
        {label('Ref: view in cart')}
      </ViewCartButtonContainer>
    )}
  </div>
)

export const DishCartActions = withLang(['MenuCartActions'])(View)
