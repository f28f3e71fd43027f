import type { IconComponent } from './createIcon'

/** Makes an icon's title its accessible name. */
export const withAccessibleIcon =
  (Icon: IconComponent): IconComponent =>
  props => {
    const name = props['aria-label'] || props.title || undefined
    return <Icon role={name && 'img'} aria-label={name} {...props} />
  }
