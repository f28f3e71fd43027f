import type { IconComponent } from '@/components/atoms/Icons/createIcon'
import styles from './Input.module.css'

interface InputMarkProps {
  icon: IconComponent
  className: string
  text: string
}

/** Says by an icon, and to a screen reader in words, what the field's value is like. */
export const InputMark = ({ icon: Icon, className, text }: InputMarkProps) => (
  <span className={styles.icon}>
    <Icon className={className} />
    <span className="sr-only">{text}</span>
  </span>
)
