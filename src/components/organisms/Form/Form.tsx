import type { FormEvent, ReactNode } from 'react'
import styles from './Form.module.css'

interface FormProps {
  onSubmit: (event: FormEvent<HTMLFormElement>) => void
  children: ReactNode
}

/** The fields say themselves what is wrong, so the browser neither checks nor sends them. */
export const Form = ({ onSubmit, children }: FormProps) => (
  <form
    noValidate
    className={styles.form}
    onSubmit={event => {
      event.preventDefault()
      onSubmit(event)
    }}
  >
    {children}
    <input type="submit" hidden />
  </form>
)
