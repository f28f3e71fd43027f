import clsx from 'clsx'
import { Choice, type ChoiceProps } from '@/components/atoms/Choice/Choice'
import type { RadioStyle } from '@/helpers/constants/RadioStyle'
import styles from './Radio.module.css'

export interface RadioProps extends Omit<ChoiceProps, 'type' | 'children'> {
  look?: RadioStyle
}

export const Radio = ({ look, ...choice }: RadioProps) => (
  <Choice {...choice} type="radio" className={clsx(styles.circle, look && styles[look])}>
    <span className={styles.dot} />
  </Choice>
)
