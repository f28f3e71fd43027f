import { Illustration, type IllustrationProps } from './Illustration'
import styles from './Illustration.module.css'

/** The ball is packed, with a loaf and some greens, and waits at the counter. */
export const PickupIllustration = (props: IllustrationProps) => (
  <Illustration {...props}>
    <path
      className="illustration_secondary"
      d="M106 62c-13-9-16-24-11-38 13 7 18 22 11 38zm2 0c-1-17 5-29 17-34 5 15-2 28-17 34z"
    />
    <rect
      className="illustration_skin"
      x="136"
      y="14"
      width="21"
      height="70"
      rx="10.5"
      transform="rotate(16 146 49)"
    />
    <circle className={styles.ball} cx="120" cy="51" r="13" />
    <path className="illustration_primary" d="M77 70h86l6 81H71z" />
    <path className="illustration_primary-lighter" d="M78 58h84l1.2 14H76.8z" />
    <circle className="illustration_white" cx="120" cy="110" r="20" />
    <path className={styles.line} d="m111 110 7 7 12-14" />
  </Illustration>
)
