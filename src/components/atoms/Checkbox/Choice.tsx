import clsx from 'clsx'
import { type ComponentProps, type MouseEvent, type ReactNode, useEffect, useRef } from 'react'
import styles from './Choice.module.css'

export interface ChoiceProps extends Omit<ComponentProps<'input'>, 'ref' | 'value' | 'onClick'> {
  value?: string | number
  onClick?: (
    event: MouseEvent<HTMLInputElement>,
    choice: { value?: string | number; checked: boolean },
  ) => void
  /** Drawn over the box while it is checked. */
  children?: ReactNode
}

/** A check box or radio button that answers at once: the page's `checked` counts when it changes. */
export const Choice = ({
  checked = false,
  value,
  onClick,
  className,
  children,
  ...others
}: ChoiceProps) => {
  const input = useRef<HTMLInputElement>(null)
  useEffect(() => {
    if (input.current) input.current.checked = checked
  }, [checked])

  return (
    <span className={styles.choice}>
      <input
        ref={input}
        className={clsx(styles.box, className)}
        defaultChecked={checked}
        value={value}
        onClick={event => onClick?.(event, { value, checked: event.currentTarget.checked })}
        {...others}
      />
      {children}
    </span>
  )
}
