/*
 * Shows an alert with a destructive answer, and a button that brings it back. As Clear destroys,
 * Keep them gets the strong look.
 */
import { Button } from '@/components/atoms/Button/Button'
import { useToggle } from '@/components/hooks/useToggle'
import { Alert } from './Alert'

export const gallery = {
  title: 'Alert',
  states: {
    'Something is about to be lost': () => {
      // Open from the start. `toggleOff` must run on every dismissal: if the state stayed true,
      // the button would change nothing and the alert would not open again.
      const { state, toggleOn, toggleOff } = useToggle(true)
      return (
        <>
          <Button onClick={toggleOn}>Clear the cart</Button>
          <Alert
            isOpen={state}
            header="Clear the cart?"
            message="The three products in it go back on the shelf."
            buttons={['Keep them', { text: 'Clear', destroys: true }]}
            onDidDismiss={toggleOff}
          />
        </>
      )
    },
  },
}
