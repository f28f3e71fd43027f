/*
 * Picks the icons of one side and wraps each in a label for the field, so that a click on it
 * focuses the input. `Input` calls it twice with the same list, once per side.
 */
import type { IconComponent } from '@/components/atoms/Icons/createIcon'
import type { IconPosition } from './IconPosition'
import styles from './Input.module.css'

export interface InputIcon {
  icon: IconComponent
  position: IconPosition
  className?: string
}

interface InputIconsProps {
  icons: InputIcon[]
  position: IconPosition
  /** A tap on an icon is meant for the field. */
  fieldId: string
}

/**
 * The order of the list is kept within a side. Keys are positions after the filter, and an icon
 * without a class gets `icon_current`.
 */
export const InputIcons = ({ icons, position, fieldId }: InputIconsProps) =>
  icons
    .filter(icon => icon.position === position)
    .map(({ icon: Icon, className = 'icon_current' }, index) => (
      <label key={index} htmlFor={fieldId} aria-hidden="true" className={styles.icon}>
        <Icon className={className} />
      </label>
    ))
