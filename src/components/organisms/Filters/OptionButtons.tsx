/*
 * Renders options as small toggle buttons, pressed where their value is selected. A click hands
 * over just the value, so the caller decides whether that adds, replaces or removes a choice.
 */
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { ButtonSize } from '@/components/atoms/Button/ButtonSize'
import type { FilterOption } from './FilterDefinition'

export interface OptionButtonsProps {
  options: FilterOption[]
  selected: string[]
  onClick: (value: string) => void
}

/**
 * Only the first letter is raised: "main dish" reads "Main dish".
 */
export const OptionButtons = ({ options, selected, onClick }: OptionButtonsProps) =>
  options.map(({ value, label }) => {
    const isSelected = selected.includes(value)
    return (
      <Button
        key={value}
        size={ButtonSize.SMALL}
        look={isSelected ? ButtonLook.PRIMARY : ButtonLook.SECONDARY_INLINE}
        aria-pressed={isSelected}
        onClick={() => onClick(value)}
      >
        {label.charAt(0).toUpperCase() + label.slice(1)}
      </Button>
    )
  })
