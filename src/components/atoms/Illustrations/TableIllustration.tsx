import { Illustration, type IllustrationProps } from './Illustration'
import styles from './Illustration.module.css'

/** A table is laid, and the ball gives it light. */
export const TableIllustration = (props: IllustrationProps) => (
  <Illustration {...props}>
    <circle className={styles.ball} cx="120" cy="46" r="13" />
    <path
      className="illustration_primary"
      d="M118 0h4v14a32 32 0 0 1 30 32H88a32 32 0 0 1 30-32z"
    />
    <path
      className="illustration_primary"
      d="M115 100h10v44h18a4 4 0 0 1 4 4v3H93v-3a4 4 0 0 1 4-4h18z"
    />
    <path
      className="illustration_white"
      d="M66 98h108l8 26c-9 6-16 6-20 0-6 6-15 6-21 0-6 6-15 6-21 0-6 6-15 6-21 0-6 6-15 6-21 0-4 6-11 6-20 0z"
    />
    <path className="illustration_secondary" d="M62 94h116a4 4 0 0 1 0 8H62a4 4 0 0 1 0-8z" />
    <path className="illustration_primary" d="M84 86h32c0 5-4 8-9 8H93c-5 0-9-3-9-8z" />
    <path className="illustration_primary-lighter" d="M136 72h14l-2 22h-10z" />
  </Illustration>
)
