import clsx from 'clsx'
import { Button } from '@/components/atoms/Button/Button'
import { ButtonSize } from '@/components/atoms/Button/ButtonSize'
import { PlusSignIcon } from '@/components/atoms/Icons/PlusSignIcon'
import { QuantitySetter } from '@/components/molecules/QuantitySetter/QuantitySetter'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import styles from './MenuCartActions.module.css'

interface MenuCartActionsProps {
  /** That of the dish. */
  name: string
  /** How many there are in the cart. */
  quantity: number
  add: () => void
  remove: () => void
  /** Nothing can be added now. */
  isLocked?: boolean
  displayBig?: boolean
  /** Takes the whole line, so that nothing moves when the first one is added. */
  isWide?: boolean
}

const View = ({
  name,
  quantity,
  add,
  remove,
  isLocked,
  displayBig,
  isWide,
  label,
}: MenuCartActionsProps & LangProps<'Order', 'MenuCartActions'>) =>
  quantity === 0 ? (
    <Button
      size={ButtonSize.SMALL}
      affix={PlusSignIcon}
      contentCenterAlign
      srOnlyText={name}
      fullWidth={isWide}
      className={clsx(isWide && styles.wide)}
      disabled={isLocked}
      onClick={add}
    >
      {label('Ref: Add')}
    </Button>
  ) : (
    <div className={clsx(styles.setter, isWide && styles.wide)}>
      <QuantitySetter
        value={quantity}
        min={0}
        displayInline
        displayBig={displayBig}
        showOnlyParentValue
        increment={add}
        decrement={remove}
        disableIncrement={isLocked}
        itemName={name}
        increaseLabel={label('add one')}
        decreaseLabel={label('remove one')}
      />
      <p className="sr-only" aria-live="polite">
        {label('Ref: Products in cart', {
          replace: { product_name: name, product_quantity: quantity },
        })}
      </p>
    </div>
  )

/** How many of a dish are in the cart, and the way to more or fewer. */
export const MenuCartActions = withLang(['MenuCartActions'])(View)
