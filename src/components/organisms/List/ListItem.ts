import type { MouseEventHandler, ReactNode } from 'react'
import type { IconComponent } from '@/components/atoms/Icons/createIcon'
import type { InputType } from '@/components/atoms/Input/InputType'
import type { ListControlProps } from './isQuantityControlProps'
import type { ListControlType } from './ListControlType'

export interface ListItemControl {
  type: ListControlType
  props: ListControlProps
}

/** A small dialog that asks for a new value, or, with a message, only for a confirmation. */
export interface ListItemEdit {
  inputType?: InputType
  message?: string
  /** A value that it refuses is dropped. */
  validate?: (value: string) => boolean
  /** May answer what is wrong with the value, which then stays to be mended. */
  handleSubmit: ((value: string) => void) | ((value: string) => Promise<string | undefined>)
  confirmButtonLabel?: string
  cancelButtonLabel?: string
}

export interface ListItem {
  id: string | number
  label: ReactNode
  /** Read to screen readers in place of the label. */
  'aria-label'?: string
  value?: ReactNode
  icons?: { icon: IconComponent; afterLabel?: boolean }[]
  labelClassName?: string
  valueClassName?: string
  /** Puts the value below the label. */
  wrapLine?: boolean
  /** The page that the row leads to. */
  path?: string
  action?: MouseEventHandler
  edit?: ListItemEdit
  control?: ListItemControl
  /** How many are chosen, in a row with a quantity control. */
  quantity?: number
  disabled?: boolean
  /** Takes the row out of sight; what is chosen in it still counts. */
  hide?: boolean
}
