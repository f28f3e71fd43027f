import { Illustration, type IllustrationProps } from './Illustration'
import styles from './Illustration.module.css'

/** The way is closed for the moment: the ball waits. */
export const FailureIllustration = (props: IllustrationProps) => (
  <Illustration {...props}>
    <path className="illustration_primary" d="M116 42a8 8 0 0 1 15 0l36 104H80z" />
    <path className="illustration_white" d="M107 68h33l7 20h-47zM93 108h61l7 20H86z" />
    <rect className="illustration_primary" x="68" y="140" width="111" height="11" rx="5" />
    <circle className={styles.ball} cx="52" cy="138" r="13" />
  </Illustration>
)
