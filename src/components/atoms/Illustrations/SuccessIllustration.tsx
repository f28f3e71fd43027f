import { Illustration, type IllustrationProps } from './Illustration'
import styles from './Illustration.module.css'

/** The ball has reached its goal. */
export const SuccessIllustration = (props: IllustrationProps) => (
  <Illustration {...props}>
    <path className="illustration_secondary" d="M88 32c26-12 48 12 78 0v58c-30 12-52-12-78 0z" />
    <path className={styles.mark} d="m112 62 11 11 22-24" />
    <rect className="illustration_primary" x="80" y="20" width="9" height="132" rx="4.5" />
    <circle className={styles.ball} cx="112" cy="138" r="13" />
    <circle className="illustration_tertiary" cx="58" cy="58" r="5" />
    <path className="illustration_secondary" d="m48 92 9 4-4 9-9-4z" />
    <circle className="illustration_primary-lighter" cx="112" cy="12" r="5" />
    <path className="illustration_tertiary" d="m158 10 10 3-3 10-10-3z" />
    <circle className="illustration_primary-lighter" cx="196" cy="52" r="5" />
  </Illustration>
)
