/*
 * Offers two buttons that raise toasts: one with a given text and icon, the other through
 * `tellFailure` with no arguments.
 */
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { InformationFilledIcon } from '@/components/atoms/Icons/InformationFilledIcon'
import { showToast } from './showToast'
import { tellFailure } from './tellFailure'

export const gallery = {
  title: 'Toast',
  states: {
    Done: () => (
      <Button onClick={() => showToast('info', 'Link is copied', InformationFilledIcon)}>
        Copy link
      </Button>
    ),
    Failed: () => (
      <Button look={ButtonLook.SECONDARY} onClick={() => tellFailure()}>
        Send
      </Button>
    ),
  },
}
