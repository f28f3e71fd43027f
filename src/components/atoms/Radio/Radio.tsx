import clsx from 'clsx'
import { Choice, type ChoiceProps } from '@/components/atoms/Checkbox/Choice'
import styles from './Radio.module.css'
import type { RadioStyle } from './RadioStyle'

export interface RadioProps extends Omit<ChoiceProps, 'type' | 'children'> {
  look?: RadioStyle
}

export const Radio = ({ look, ...choice }: RadioProps) => (
  <Choice {...choice} type="radio" className={clsx(styles.circle, look && styles[look])}>
    <span className={styles.dot} />
  </Choice>
)
