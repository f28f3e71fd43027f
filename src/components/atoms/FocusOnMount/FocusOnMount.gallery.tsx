/*
 * Swaps the clicked button for a message that takes over the focus, which would otherwise be lost
 * along with the button.
 */
import { useToggle } from '@/components/hooks/useToggle'
import { Button } from '../Button/Button'
import { FocusOnMount } from './FocusOnMount'

export const gallery = {
  title: 'Focus on mount',
  states: {
    'In the place of what had the focus': () => {
      const { state: isEmpty, toggleOn } = useToggle()
      if (isEmpty) return <FocusOnMount>Your cart is empty</FocusOnMount>
      return <Button onClick={toggleOn}>Clear the cart</Button>
    },
  },
}
