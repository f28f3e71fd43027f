import type { AlertProps } from './Alert'

/** A warning that a control wants to show. */
export interface AlertPopup extends Pick<AlertProps, 'buttons'> {
  header: string
  body: string
  dismiss: () => void
}
