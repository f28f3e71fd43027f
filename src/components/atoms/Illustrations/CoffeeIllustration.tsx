import { Illustration, type IllustrationProps } from './Illustration'
import styles from './Illustration.module.css'

/** A cup of coffee; the ball is the biscuit. */
export const CoffeeIllustration = (props: IllustrationProps) => (
  <Illustration {...props}>
    <path className={styles.steam} d="M96 52c-9-10 9-16 0-28M122 46c-9-10 9-16 0-28" />
    <path
      className="illustration_primary"
      d="M150 78h10a20 20 0 0 1 0 40h-14v-9h13a11 11 0 0 0 0-22h-9z"
    />
    <path
      className="illustration_primary"
      d="M66 66h88v38a36 36 0 0 1-36 36h-16a36 36 0 0 1-36-36z"
    />
    <path
      className="illustration_primary-lighter"
      d="M78 76a4 4 0 0 1 4 4v24c0 8 4 14 9 18a4 4 0 0 1-5 6c-7-6-12-14-12-24V80a4 4 0 0 1 4-4z"
    />
    <circle className={styles.ball} cx="166" cy="127" r="13" />
    <path className="illustration_secondary" d="M44 140h140c-3 7-9 11-17 11H61c-8 0-14-4-17-11z" />
  </Illustration>
)
