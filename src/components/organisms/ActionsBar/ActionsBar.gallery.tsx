/*
 * Shows the bars with sample content: buttons written as children, a bar described by a config
 * object, and a strip of secondary actions. Both bars are static, so they don't stick to the view
 * and don't set `--actions-height`, which belongs to the whole document.
 */
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { CommentIcon } from '@/components/atoms/Icons/CommentIcon'
import { ShareIcon } from '@/components/atoms/Icons/ShareIcon'
import { StarOutlinedIcon } from '@/components/atoms/Icons/StarOutlinedIcon'
import { ActionsBar } from './ActionsBar'
import { BottomBar } from './BottomBar'
import { SecondaryActions } from './SecondaryActions'

/**
 * In the first state no button has a look, so places 0, 1 and 2 come out primary, secondary and
 * tertiary. The secondary actions name theirs, since their strip gives out none.
 */
export const gallery = {
  title: 'Actions bars',
  states: {
    'Looks by order': () => (
      <ActionsBar.Static>
        <Button>Order</Button>
        <Button>Add a note</Button>
        <Button>Empty the cart</Button>
      </ActionsBar.Static>
    ),
    'With a hint and a text': () => (
      <BottomBar
        bottomBar={{
          type: 'actionsBar',
          position: 'static',
          label: 'Total: 12.40',
          actions: [{ label: 'Pay now', hint: 'You can pay on pick-up, too.' }],
        }}
      />
    ),
    'Secondary actions': () => (
      <SecondaryActions>
        <Button look={ButtonLook.TERTIARY} affix={StarOutlinedIcon}>
          Interested
        </Button>
        <Button look={ButtonLook.TERTIARY} affix={ShareIcon}>
          Share
        </Button>
        <Button look={ButtonLook.TERTIARY} affix={CommentIcon}>
          Review
        </Button>
      </SecondaryActions>
    ),
  },
}
