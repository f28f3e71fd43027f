/*
 * Draws a checkbox as a `Choice` with a check mark, and wraps it in a label when there is a text
 * for it.
 */
import { useId } from 'react'
import { CheckSmallIcon } from '@/components/atoms/Icons/CheckSmallIcon'
import { Title, TitleSize } from '@/components/atoms/Title/Title'
import styles from './Checkbox.module.css'
import { Choice, type ChoiceProps } from './Choice'

export interface CheckboxProps extends Omit<ChoiceProps, 'type' | 'children'> {
  inputLabel?: string
}

export const Checkbox = ({ inputLabel, id, ...choice }: CheckboxProps) => {
  const ownId = useId()
  // The label finds the box by this id, so one is made up when the caller gives none.
  const boxId = id ?? ownId
  const box = (
    <Choice {...choice} id={boxId} type="checkbox" className={styles.box}>
      <CheckSmallIcon className={styles.mark} />
    </Choice>
  )
  // Without a text the caller has to name the box, for example with `aria-label`.
  if (!inputLabel) return box

  return (
    <label htmlFor={boxId} className={styles.label}>
      {box}
      <Title size={TitleSize.BODYSDEFAULT}>{inputLabel}</Title>
    </label>
  )
}
