/*
 * A full page for a cart that can't be used, with clearing it as the only action. The action
 * merely opens the question, and the cart is emptied once that is confirmed.
 */
import { useState } from 'react'
import { ButtonLook } from '@/components/atoms/Button/Button'
import { FailureIllustration } from '@/components/atoms/Illustrations/FailureIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import { ClearCartAlert } from './ClearCartAlert'

interface StrandedCartProps {
  /**
   * These are keys of texts, translated in the view. The union keeps out keys that don't explain a
   * stranded cart.
   */
  reason: 'Ref: Cart of another site' | 'Ref: Menu is gone'
  clearCart: () => void
}

const View = ({ reason, clearCart, label }: StrandedCartProps & LangProps<'Order', 'Cart'>) => {
  // Has to be set back in onClose, otherwise the question couldn't be opened a second time.
  const [isAsked, setIsAsked] = useState(false)
  return (
    <>
      <NoticePage
        hasBackLink
        pageTitle={label('Ref: Page title')}
        img={<FailureIllustration />}
        title={label('Ref: notice')}
        content={label(reason)}
        actions={[
          {
            label: label('Ref: Clear cart'),
            look: ButtonLook.SECONDARY,
            action: () => setIsAsked(true),
          },
        ]}
      />
      <ClearCartAlert isOpen={isAsked} onClose={() => setIsAsked(false)} clearCart={clearCart} />
    </>
  )
}

/** A cart that can't be ordered here. It stays, as the user may go back to where it can. */
export const StrandedCart = withLang(['Cart'])(View)
