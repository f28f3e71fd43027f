import { Illustration, type IllustrationProps } from './Illustration'
import styles from './Illustration.module.css'

/** The ball is what makes the bell ring. */
export const MessageIllustration = (props: IllustrationProps) => (
  <Illustration {...props}>
    <g transform="rotate(-14 120 40)">
      <circle className={styles.ball} cx="120" cy="121" r="13" />
      <circle className="illustration_secondary" cx="120" cy="35" r="8" />
      <path
        className="illustration_primary"
        d="M78 112c6-8 8-20 8-36a34 34 0 0 1 68 0c0 16 2 28 8 36z"
      />
      <path
        className="illustration_primary-lighter"
        d="M97 92a4 4 0 0 1-4-4c1-4 1-8 1-12a26 26 0 0 1 14-23 4 4 0 0 1 4 7 18 18 0 0 0-10 16c0 5 0 9-1 13a4 4 0 0 1-4 3z"
      />
      <rect className="illustration_secondary" x="70" y="108" width="100" height="8" rx="4" />
    </g>
    <circle className="illustration_primary-lighter" cx="196" cy="42" r="5" />
    <circle className="illustration_secondary" cx="56" cy="58" r="5" />
    <rect
      className="illustration_tertiary"
      x="176"
      y="18"
      width="10"
      height="10"
      transform="rotate(20 181 23)"
    />
  </Illustration>
)
