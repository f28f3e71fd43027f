import { Illustration, type IllustrationProps } from './Illustration'
import styles from './Illustration.module.css'

/** A watch that counts the ball as an apple. */
export const FoodLogIllustration = (props: IllustrationProps) => (
  <Illustration {...props}>
    <path className="illustration_secondary" d="M94 0h52l6 38H88zM88 114h64l-6 38H94z" />
    <rect className="illustration_primary" x="74" y="28" width="92" height="96" rx="24" />
    <path className="illustration_primary" d="M164 62h6a4 4 0 0 1 4 4v20a4 4 0 0 1-4 4h-6z" />
    <circle className="illustration_white" cx="120" cy="76" r="26" />
    <path className={styles.progress} d="M120 40a36 36 0 1 1-34 25" />
    <circle className={styles.ball} cx="120" cy="79" r="13" />
    <path className="illustration_secondary" d="M120 66c0-8 5-12 13-12 0 8-5 12-13 12z" />
  </Illustration>
)
