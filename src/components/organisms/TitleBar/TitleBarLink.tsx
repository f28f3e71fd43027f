import { Link } from 'wouter'
import type { IconComponent } from '@/components/atoms/Icons/createIcon'
import styles from './TitleBar.module.css'

interface TitleBarLinkProps {
  to: string
  icon: IconComponent
  text: string
  count?: number
  /** Says to a screen reader what is counted. Before the number, no language bends the word by it. */
  countPrefix?: string
}

export const TitleBarLink = ({ to, icon: Icon, text, count, countPrefix }: TitleBarLinkProps) => (
  <Link to={to} className={styles.link} title={text}>
    <span className={styles.text}>{text}</span>
    <span className={styles.icon}>
      <Icon className="icon_current" />
      {count ? (
        <span className={styles.count}>
          {countPrefix && <span className="sr-only">{countPrefix}</span>}
          {count > 99 ? '99+' : count}
        </span>
      ) : null}
    </span>
  </Link>
)
