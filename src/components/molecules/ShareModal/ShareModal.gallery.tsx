/*
 * Opens the share dialog for a sample event, with the hook supplying both the trigger and the
 * dialog to place.
 */
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { useShareModal } from './useShareModal'

export const gallery = {
  title: 'ShareModal',
  states: {
    'An event': () => {
      const { triggerShareModal, shareOptionsModal } = useShareModal({
        // Uses the key as text without its prefix: 'Ref: Link is copied' becomes 'Link is copied'.
        label: key => key.replace(/^Ref: ?/, ''),
      })
      return (
        <>
          <Button
            look={ButtonLook.SECONDARY}
            onClick={() => triggerShareModal('Summer party', '/events/1/details')}
          >
            Share the summer party
          </Button>
          {shareOptionsModal}
        </>
      )
    },
  },
}
