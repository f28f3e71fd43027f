import clsx from 'clsx'
import type { ReactNode } from 'react'
import styles from './TileTags.module.css'

/** A chip is a filled label, a tag coloured text. Each value is the style class of the same name. */
export const TagVariant = { TAG: 'tag', CHIP: 'chip' } as const
export type TagVariant = (typeof TagVariant)[keyof typeof TagVariant]

/** Each value is the style class of the same name. */
export const TagColor = {
  PRIMARY: 'primary',
  SECONDARY: 'secondary',
  SUCCESS: 'success',
  WARNING: 'warning',
  DANGER: 'danger',
  DARK: 'dark',
  LIGHT: 'light',
} as const
export type TagColor = (typeof TagColor)[keyof typeof TagColor]

export interface TileTag {
  name: string
  icon?: ReactNode
  color?: TagColor
}

interface TileTagsProps {
  tags: TileTag[]
  variant: TagVariant
}

export const TileTags = ({ tags, variant }: TileTagsProps) =>
  tags.map(({ name, icon, color = TagColor.SECONDARY }) => (
    <span key={name} className={clsx(styles[variant], styles[color])}>
      {icon}
      <span className="ellipsis">{name}</span>
    </span>
  ))
