import { Button } from '@/components/atoms/Button/Button'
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
}: DishCartActionsProps & LangProps<'Order', 'MenuCartActions'>) =>
  quantity === 0 ? (
    <Button fullWidth disabled={isLocked} onClick={add}>
      {[label('Ref: add to cart'), price].filter(Boolean).join(' - ')}
    </Button>
  ) : (
    <div className={styles.inCart}>
      <MenuCartActions
        name={name}
        quantity={quantity}
        add={add}
        remove={remove}
        isLocked={isLocked}
        displayBig
      />
      <ViewCartButtonContainer validate={validate}>
        {label('Ref: view in cart')}
      </ViewCartButtonContainer>
    </div>
  )

export const DishCartActions = withLang(['MenuCartActions'])(View)
