import type { IconComponent } from './createIcon'

/** Makes an icon's title its accessible name, and hides the icon when it has none. */
export const withAccessibleIcon =
  (Icon: IconComponent): IconComponent =>
  props => {
    const name = props['aria-label'] || props.title || undefined
    return <Icon role={name && 'img'} aria-label={name} aria-hidden={!name} {...props} />
  }
