import { Illustration, type IllustrationProps } from './Illustration'
import styles from './Illustration.module.css'

/** A bed for the night; the ball is the moon in the window. */
export const StaysIllustration = (props: IllustrationProps) => (
  <Illustration {...props}>
    <rect className="illustration_primary" x="102" y="12" width="64" height="60" rx="8" />
    <circle className={styles.ball} cx="142" cy="36" r="13" />
    <circle className="illustration_white" cx="116" cy="28" r="2.5" />
    <circle className="illustration_white" cx="120" cy="54" r="2" />
    <rect className="illustration_secondary" x="96" y="68" width="76" height="7" rx="3.5" />
    <path className="illustration_primary" d="M46 70a6 6 0 0 1 12 0v48h124v33h-11v-14H58v14H46z" />
    <rect className="illustration_white" x="62" y="94" width="46" height="24" rx="10" />
    <path className="illustration_secondary" d="M96 118c0-13 7-20 18-20h46c13 0 22 7 22 20z" />
  </Illustration>
)
