/*
 * Renders an inline notice in which `look` picks the role, the style class, the text sizes and the
 * style of the action buttons. Content and actions come in as props; the only state is whether the
 * reader has closed the notice. Once closed it draws nothing for as long as it stays mounted, so
 * new props alone do not bring it back.
 */
import clsx from 'clsx'
import { type MouseEvent, type ReactNode, useState } from 'react'
import { Button, ButtonLook, type ButtonProps } from '@/components/atoms/Button/Button'
import { ButtonSize } from '@/components/atoms/Button/ButtonSize'
import { CrossIcon } from '@/components/atoms/Icons/CrossIcon'
import { WarningIcon } from '@/components/atoms/Icons/WarningIcon'
import { Title, TitleSize } from '@/components/atoms/Title/Title'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import styles from './Notification.module.css'

/** Each value is the style class of the same name. */
export const NotificationLook = {
  SUCCESS: 'success',
  ERROR: 'error',
  INFO: 'info',
  MESSAGE: 'message',
} as const
export type NotificationLook = (typeof NotificationLook)[keyof typeof NotificationLook]

interface NotificationProps {
  /**
   * Null and undefined both fall back to INFO.
   */
  look?: NotificationLook | null
  title?: ReactNode
  children?: ReactNode
  /** An error always shows the warning sign instead. */
  icon?: ReactNode
  img?: ReactNode
  /**
   * Spread over the defaults, so an action may bring its own look or size. Its `id` serves as the
   * key; without one the position does.
   */
  actions?: ButtonProps[]
  inheritStyle?: string
  dismissable?: boolean
  onDismiss?: (event: MouseEvent) => void
}

export const Notification = withModuleLang()(
  ({
    look,
    title,
    children,
    icon,
    img,
    actions,
    inheritStyle,
    dismissable = false,
    onDismiss,
    label,
  }: NotificationProps & LangProps) => {
    // Called before the early return, because React needs the same hooks in the same order at each
    // render.
    const [isDismissed, setIsDismissed] = useState(false)
    if (isDismissed) return null

    const shownLook = look ?? NotificationLook.INFO
    // An error gets the role `alert`, which screen readers announce at once; the other looks get
    // `status`, which waits for a pause.
    const isError = shownLook === NotificationLook.ERROR
    const isOnPrimary = shownLook === NotificationLook.INFO
    const isMessage = shownLook === NotificationLook.MESSAGE
    return (
      <div
        role={isError ? 'alert' : 'status'}
        className={clsx(styles.notification, styles[shownLook], inheritStyle)}
      >
        {(isError || icon) && (
          <span className={styles.icon}>{isError ? <WarningIcon /> : icon}</span>
        )}
        <div className={styles.content}>
          <div className={styles.text}>
            {title && (
              <Title size={isMessage ? TitleSize.BODYMBOLD : TitleSize.BODYSBOLD}>{title}</Title>
            )}
            {children && (
              <div className={isMessage ? 'bodyMDefault' : 'bodySDefault'}>{children}</div>
            )}
          </div>
          {actions && (
            <div className={styles.actions}>
              {actions.map((action, index) => (
                <Button
                  key={action.id ?? index}
                  look={isOnPrimary ? ButtonLook.SECONDARY_ON_PRIMARY : ButtonLook.SECONDARY}
                  size={ButtonSize.SMALL}
                  {...action}
                />
              ))}
            </div>
          )}
        </div>
        {img && <div className={styles.image}>{img}</div>}
        {dismissable && (
          <button
            type="button"
            aria-label={label('close')}
            className={styles.close}
            onClick={event => {
              // The notice hides itself whether or not `onDismiss` is given; the handler only
              // hears of it.
              setIsDismissed(true)
              onDismiss?.(event)
            }}
          >
            <CrossIcon />
          </button>
        )}
      </div>
    )
  },
)
