import { Illustration, type IllustrationProps } from './Illustration'
import styles from './Illustration.module.css'

/** Served, and there is nothing but the ball. */
export const EmptyIllustration = (props: IllustrationProps) => (
  <Illustration {...props}>
    <g transform="rotate(-26 54 122)">
      <circle className="illustration_secondary" cx="112" cy="55" r="8" />
      <path className="illustration_primary" d="M58 114a54 54 0 0 1 108 0z" />
      <path
        className="illustration_primary-lighter"
        d="M73 103a40 40 0 0 1 25-30 4 4 0 0 1 3 7.4 32 32 0 0 0-20 24 4 4 0 0 1-8-1.4z"
      />
      <rect className="illustration_secondary" x="52" y="113" width="120" height="8" rx="4" />
    </g>
    <circle className={styles.ball} cx="130" cy="128" r="13" />
    <rect className="illustration_primary" x="48" y="141" width="132" height="10" rx="5" />
  </Illustration>
)
