import type { FormEvent, ReactNode } from 'react'
import styles from './Form.module.css'

interface FormProps {
  onSubmit: (event: FormEvent<HTMLFormElement>) => void
  /** Locks the fields: what is corrected now would get lost. */
  isSending?: boolean
  children: ReactNode
}

/** The fields say themselves what is wrong, so the browser neither checks nor sends them. */
export const Form = ({ onSubmit, isSending, children }: FormProps) => (
  <form
    noValidate
    className={styles.form}
    onSubmit={event => {
      event.preventDefault()
      onSubmit(event)
    }}
  >
    {/* Locks them all, and is no group for those who listen. */}
    <fieldset role="none" disabled={isSending} className={styles.fields}>
      {children}
    </fieldset>
    <input type="submit" hidden />
  </form>
)
