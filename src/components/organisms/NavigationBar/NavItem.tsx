/*
 * Renders one link of the bar, its icon followed by its text; the active one gets a class for the
 * eye and `aria-current` for screen readers.
 */
import clsx from 'clsx'
import type { ReactNode } from 'react'
import { Link } from '@/components/atoms/Link/Link'
import styles from './NavBar.module.css'

interface NavItemProps {
  to: string
  icon: ReactNode
  text: string
  isActive: boolean
}

export const NavItem = ({ to, icon, text, isActive }: NavItemProps) => (
  <Link
    to={to}
    className={clsx(styles.item, isActive && styles.active)}
    aria-current={isActive ? 'page' : undefined}
  >
    {icon}
    <span className={styles.label}>{text}</span>
  </Link>
)
