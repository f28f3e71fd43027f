import { Illustration, type IllustrationProps } from './Illustration'
import styles from './Illustration.module.css'

/** A plug that has left its socket. */
export const OfflineIllustration = (props: IllustrationProps) => (
  <Illustration {...props}>
    <path
      className={styles.line}
      d="M8 112c18 0 14-32 34-32h24M98 71h16M98 89h16M232 48c-20 0-14 32-34 32h-24"
    />
    <path
      className="illustration_primary"
      d="M58 68a12 12 0 0 1 12-12h24a5 5 0 0 1 5 5v38a5 5 0 0 1-5 5H70a12 12 0 0 1-12-12z"
    />
    <path
      className="illustration_secondary"
      d="M182 68a12 12 0 0 0-12-12h-24a5 5 0 0 0-5 5v38a5 5 0 0 0 5 5h24a12 12 0 0 0 12-12z"
    />
    <circle className={styles.ball} cx="124" cy="138" r="13" />
  </Illustration>
)
