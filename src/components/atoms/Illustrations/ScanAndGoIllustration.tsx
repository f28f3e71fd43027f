import { Illustration, type IllustrationProps } from './Illustration'
import styles from './Illustration.module.css'

/** The telephone has found the ball: nobody has to queue. */
export const ScanAndGoIllustration = (props: IllustrationProps) => (
  <Illustration {...props}>
    <g transform="translate(0 -5) rotate(8 120 80)">
      <rect className="illustration_primary" x="78" y="12" width="84" height="140" rx="14" />
      <rect className="illustration_white" x="85" y="26" width="70" height="110" rx="5" />
      <path
        className={styles.line}
        d="M95 56V46a6 6 0 0 1 6-6h10M129 40h10a6 6 0 0 1 6 6v10M145 80v10a6 6 0 0 1-6 6h-10M111 96h-10a6 6 0 0 1-6-6V80"
      />
      <rect className="illustration_secondary" x="95" y="108" width="50" height="20" rx="6" />
      <path className={styles.line} d="m112 118 6 5 10-10" />
      <path className="illustration_secondary" d="M120 57c0-7 5-11 13-11 0 7-5 11-13 11z" />
    </g>
    <circle className={styles.ball} cx="122" cy="65" r="13" />
  </Illustration>
)
