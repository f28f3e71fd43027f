/*
 * Draws the app's button: a wrapper span that holds the real button and, beside it, an outer
 * badge. Native attributes, `className` and `inheritStyle` go to the inner button, while the
 * wrapper only learns of the badge and the width. Loading and disabled lead to one off state,
 * which is expressed through ARIA, the tab order and the click handler instead of the `disabled`
 * attribute, so that the focus isn't lost.
 */
import clsx from 'clsx'
import { type ComponentProps, isValidElement, type ReactElement } from 'react'
import type { IconComponent } from '@/components/atoms/Icons/createIcon'
import { Loader } from '@/components/atoms/Loader/Loader'
import styles from './Button.module.css'
import { ButtonSize } from './ButtonSize'

/** Each value is the style class of the same name. */
export const ButtonLook = {
  PRIMARY: 'primary',
  SECONDARY: 'secondary',
  SECONDARY_ON_PRIMARY: 'secondary_on_primary',
  SECONDARY_INLINE: 'secondary_inline',
  TERTIARY: 'tertiary',
  TERTIARY_ON_PRIMARY: 'tertiary_on_primary',
  INACTIVE: 'inactive',
  ACTION_CARD: 'action_card',
} as const
/**
 * Shares its name with the object above, so one import serves as both value and type.
 */
export type ButtonLook = (typeof ButtonLook)[keyof typeof ButtonLook]

export const BadgePosition = { LEFT: 'left', RIGHT: 'right' } as const
export type BadgePosition = (typeof BadgePosition)[keyof typeof BadgePosition]

/** On the icon before the label, or on the button's corner. */
export const BadgePlacement = { INNER: 'inner', OUTER: 'outer' } as const
export type BadgePlacement = (typeof BadgePlacement)[keyof typeof BadgePlacement]

/** What stands at one side of the label. */
type ButtonSide = string | IconComponent | ReactElement

export interface ButtonProps extends ComponentProps<'button'> {
  look?: ButtonLook
  affix?: ButtonSide
  suffix?: ButtonSide
  /**
   * Text, not a number: '0' is shown, while an empty string draws no badge.
   */
  badge?: string
  /**
   * Chooses a style class for the badge, whether it is on the icon or on the corner.
   */
  badgePosition?: BadgePosition
  badgePlacement?: BadgePlacement
  loading?: boolean
  size?: ButtonSize
  /**
   * Matters only beside an `affix` or `suffix`; a lone label is never spread.
   */
  contentCenterAlign?: boolean
  alignTop?: boolean
  isColumn?: boolean
  /** When false, the label stays on one line and the button takes the full width. */
  isMultiline?: boolean
  fullWidth?: boolean
  /** Read to screen readers after the label, in place of the badge. */
  srOnlyText?: string
  /**
   * Class names added to the button itself, just before `className`.
   */
  inheritStyle?: string
}

export const Button = ({
  look = ButtonLook.PRIMARY,
  children,
  affix,
  suffix,
  badge,
  badgePosition = BadgePosition.LEFT,
  badgePlacement = BadgePlacement.OUTER,
  loading = false,
  size = ButtonSize.MEDIUM,
  contentCenterAlign = false,
  alignTop = false,
  isColumn = false,
  isMultiline = true,
  fullWidth = false,
  disabled = false,
  srOnlyText,
  inheritStyle,
  className,
  onClick,
  ...props
}: ButtonProps) => {
  // While this is true, the caller's `onClick` isn't attached. The handler in its place calls
  // `preventDefault`, which keeps a button of type "submit" from sending its form. The ARIA state
  // and the click handler come after the spread props, so a caller can't undo them; `type` comes
  // before, so that one can be changed.
  const isOff = disabled || loading
  const isWide = fullWidth || !isMultiline
  // Built once and placed at one of two spots below. With an inner placement it needs an `affix`,
  // or it appears nowhere. It is hidden from screen readers when `srOnlyText` speaks for it.
  const badgeElement = badge && (
    <span
      aria-hidden={Boolean(srOnlyText)}
      className={clsx(styles.badge, styles[badgePosition], styles[badgePlacement])}
    >
      {badge}
    </span>
  )

  return (
    <span
      className={clsx('button', styles.wrapper, badge && styles.hasBadge, isWide && styles.wide)}
    >
      <button
        type="button"
        {...props}
        // The browser would take the focus from one that is disabled.
        aria-disabled={isOff}
        tabIndex={isOff ? -1 : props.tabIndex}
        aria-busy={loading}
        onClick={isOff ? event => event.preventDefault() : onClick}
        className={clsx(
          'bodySBold',
          styles.button,
          styles[look],
          size === ButtonSize.SMALL && styles.small,
          isWide && styles.wide,
          loading && styles.loading,
          inheritStyle,
          className,
        )}
      >
        <span
          className={clsx(
            'buttonContent',
            styles.content,
            (affix || suffix) && !contentCenterAlign && styles.spread,
            alignTop && styles.top,
            isColumn && styles.column,
            !isMultiline && styles.oneLine,
          )}
        >
          {affix && (
            <span className={styles.affix}>
              <ButtonIcon icon={affix} />
              {badgePlacement === BadgePlacement.INNER && badgeElement}
            </span>
          )}
          {children && (
            <span className={styles.label}>
              {children}
              {srOnlyText && <span className="sr-only"> {srOnlyText}</span>}
            </span>
          )}
          {suffix && (
            <span className={styles.suffix}>
              <ButtonIcon icon={suffix} />
            </span>
          )}
        </span>
        {loading && <Loader />}
      </button>
      {badgePlacement === BadgePlacement.OUTER && badgeElement}
    </span>
  )
}
Button.displayName = 'Button'

/**
 * Strings and finished elements are drawn as they are. Whatever is left is taken for an icon
 * component and gets the classes for its colour and size.
 */
const ButtonIcon = ({ icon: Icon }: { icon: ButtonSide }) =>
  typeof Icon === 'string' || isValidElement(Icon) ? (
    Icon
  ) : (
    <Icon className={clsx('icon_current', styles.icon)} />
  )
