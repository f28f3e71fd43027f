import clsx from 'clsx'
import { useLayoutEffect, useRef } from 'react'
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
  /** On the page of the dish: what one costs, as it was chosen. */
  price?: string
  /** Takes the whole line, so that nothing moves when the first one is added. */
  isWide?: boolean
}

const View = ({
  name,
  quantity,
  add,
  remove,
  isLocked,
  price,
  isWide,
  label,
}: MenuCartActionsProps & LangProps<'Order', 'MenuCartActions'>) => {
  const setter = useRef<HTMLDivElement>(null)
  const isAdding = useRef(false)
  const isInCart = quantity > 0
  const isOfPage = price !== undefined
  // Who presses the same key again wants another one, not to take the first one away.
  useLayoutEffect(() => {
    if (!isInCart || !isAdding.current) return
    isAdding.current = false
    const plus = [...(setter.current?.querySelectorAll('button') ?? [])].at(-1)
    if (document.activeElement === document.body) plus?.focus({ preventScroll: true })
  }, [isInCart])

  return (
    <>
      {isInCart ? (
        <div ref={setter} className={clsx(styles.setter, isWide && styles.wide)}>
          <QuantitySetter
            value={quantity}
            min={0}
            displayInline
            displayBig={isOfPage}
            showOnlyParentValue
            increment={add}
            decrement={remove}
            disableIncrement={isLocked}
            itemName={name}
            increaseLabel={label('add one')}
            decreaseLabel={label('remove one')}
          />
        </div>
      ) : (
        <Button
          {...(isOfPage
            ? // Each option may change the price.
              { fullWidth: true, 'aria-live': 'polite' }
            : {
                size: ButtonSize.SMALL,
                affix: PlusSignIcon,
                contentCenterAlign: true,
                srOnlyText: name,
                fullWidth: isWide,
                className: clsx(isWide && styles.wide),
              })}
          disabled={isLocked}
          onClick={() => {
            isAdding.current = true
            add()
          }}
        >
          {isOfPage
            ? [label('Ref: add to cart'), price].filter(Boolean).join(' - ')
            : label('Ref: Add')}
        </Button>
      )}
      {/* Always there: a screen reader speaks only of changes in it. */}
      <span className="sr-only" aria-live="polite">
        {isInCart &&
          label('Ref: Products in cart', {
            replace: { product_name: name, product_quantity: quantity },
          })}
      </span>
    </>
  )
}

/** How many of a dish are in the cart, and the way to more or fewer. */
export const MenuCartActions = withLang(['MenuCartActions'])(View)
