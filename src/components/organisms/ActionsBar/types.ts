import type { ReactNode } from 'react'
import type { ButtonProps } from '@/components/atoms/Button/Button'

export const BottomBarType = { ACTIONS_BAR: 'actionsBar', CUSTOM_BAR: 'customBar' } as const
export type BottomBarType = (typeof BottomBarType)[keyof typeof BottomBarType]

/** `DYNAMIC` stays in view at the bottom of the screen, `STATIC` ends the content. */
export const BottomBarPosition = { STATIC: 'static', DYNAMIC: 'dynamic' } as const
export type BottomBarPosition = (typeof BottomBarPosition)[keyof typeof BottomBarPosition]

export interface BottomBarAction
  extends Pick<
    ButtonProps,
    'id' | 'look' | 'loading' | 'disabled' | 'isMultiline' | 'affix' | 'suffix'
  > {
  label: ReactNode
  action?: ButtonProps['onClick']
  /** A line above the button, which explains it. */
  hint?: string
}

export interface BottomBarConfig {
  type: BottomBarType
  /** The buttons of an `ACTIONS_BAR`, the most important one first. */
  actions?: BottomBarAction[]
  /** Stands above the buttons of an `ACTIONS_BAR`. */
  topContent?: ReactNode
  /** The content of a `CUSTOM_BAR`. */
  children?: ReactNode
  position?: BottomBarPosition
  label?: ReactNode
}
