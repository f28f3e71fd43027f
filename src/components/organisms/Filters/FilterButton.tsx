/*
 * A button for a dialog of filters, with the number of active ones as a badge, which is empty for
 * none. What a click does is up to the caller.
 */
import {
  BadgePlacement,
  BadgePosition,
  Button,
  ButtonLook,
  type ButtonProps,
} from '@/components/atoms/Button/Button'
import { ButtonSize } from '@/components/atoms/Button/ButtonSize'
import { FilterIcon } from '@/components/atoms/Icons/FilterIcon'

export interface FilterButtonProps
  extends Pick<ButtonProps, 'look' | 'badgePosition' | 'badgePlacement' | 'className' | 'onClick'> {
  label: string
  srOnlyLabel?: string
  /** How many filters are active. */
  selectedNum?: number
}

/**
 * The rest of the props is spread last, so a look or badge place from the caller wins over the one
 * set here.
 */
export const FilterButton = ({ label, srOnlyLabel, selectedNum, ...button }: FilterButtonProps) => (
  <Button
    size={ButtonSize.SMALL}
    look={ButtonLook.SECONDARY}
    affix={FilterIcon}
    badge={selectedNum ? `${selectedNum}` : ''}
    badgePosition={BadgePosition.RIGHT}
    badgePlacement={BadgePlacement.INNER}
    srOnlyText={srOnlyLabel}
    aria-haspopup="dialog"
    {...button}
  >
    {label}
  </Button>
)
