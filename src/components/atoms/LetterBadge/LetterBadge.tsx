import styles from './LetterBadge.module.css'

/** A few letters in place of an icon, such as those of a size or of a diet. */
export const LetterBadge = ({ children }: { children: string }) => (
  <span className={styles.badge}>{children}</span>
)
