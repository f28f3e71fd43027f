/*
 * Maps options to toggle buttons and returns them as a bare array, so the parent element decides
 * the layout. It keeps no state: a click reports the value, and the look changes once the parent
 * passes a new `selected`.
 */
import { Button, ButtonLook, type ButtonProps } from '@/components/atoms/Button/Button'
import { ButtonSize } from '@/components/atoms/Button/ButtonSize'
import { changeCase } from '@/helpers/languages/changeCase'

interface OptionButtonsProps<Value extends string> {
  options: (Pick<ButtonProps, 'affix'> & { value: Value; label: string })[]
  /**
   * A list, so several may be pressed at once; an empty one leaves them all unpressed.
   */
  selected: Value[]
  onClick: (value: Value) => void
}

/** Small buttons for a few options, the chosen ones filled. */
export const OptionButtons = <Value extends string>({
  options,
  selected,
  onClick,
}: OptionButtonsProps<Value>) =>
  options.map(({ value, label, affix }) => {
    const isSelected = selected.includes(value)
    return (
      <Button
        key={value}
        size={ButtonSize.SMALL}
        look={isSelected ? ButtonLook.PRIMARY : ButtonLook.SECONDARY_INLINE}
        affix={affix}
        aria-pressed={isSelected}
        onClick={() => onClick(value)}
      >
        {changeCase(label, 'capitalize')}
      </Button>
    )
  })
