import type { ComponentProps } from 'react'
import styles from './FieldButton.module.css'

/** Stands in a field, which keeps the focus (and a phone its keyboard) when it is pressed. */
export const FieldButton = (props: ComponentProps<'button'>) => (
  <button
    type="button"
    className={styles.button}
    onMouseDown={event => event.preventDefault()}
    {...props}
  />
)
