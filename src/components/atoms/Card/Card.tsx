/*
 * Draws a framed card with an optional heading above the frame and an optional title inside it.
 * `Card` lays out both, and `CardTitle` combines icon, text and small note within a single
 * `Title`.
 */
import clsx from 'clsx'
import type { ComponentType, ReactNode } from 'react'
import { Title, type TitleProps } from '../Title/Title'
import styles from './Card.module.css'

interface CardProps {
  /** The heading above the card, outside of its frame. */
  overTitle?: TitleProps
  /** `small` follows the title's text on its line. */
  title?: TitleProps & { small?: ReactNode }
  /** Stands before the title. */
  icon?: { icon: ComponentType<{ className?: string }>; className?: string }
  /**
   * Goes to the outer element, which also holds the heading above, not to the frame.
   */
  className?: string
  children?: ReactNode
}

export const Card = ({ overTitle, title, icon, className, children }: CardProps) => (
  <div className={className}>
    {overTitle && (
      <div className="mb-M">
        <Title {...overTitle} />
      </div>
    )}
    <div className={styles.card}>
      {title && <CardTitle title={title} icon={icon} />}
      {children}
    </div>
  </div>
)

/**
 * Drawn only when there is a title, so an icon without one doesn't appear.
 */
const CardTitle = ({
  title,
  icon,
}: Required<Pick<CardProps, 'title'>> & Pick<CardProps, 'icon'>) => {
  // What remains in `settings` goes to `Title`; its `className` is also put on the text's span.
  const { small, children, ...settings } = title
  const Icon = icon?.icon
  return (
    <Title {...settings}>
      <span className={styles.title}>
        {Icon && <Icon className={clsx(styles.icon, icon?.className ?? 'icon_primary')} />}
        <span className={settings.className}>{children}</span>
        {small && <span className="bodySDefault">{small}</span>}
      </span>
    </Title>
  )
}
