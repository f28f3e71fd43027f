import { Illustration, type IllustrationProps } from './Illustration'
import styles from './Illustration.module.css'

/** A bowl, hot from the kitchen, with the ball on top. */
export const EatInIllustration = (props: IllustrationProps) => (
  <Illustration {...props}>
    <path
      className={styles.steam}
      d="M96 54c-8-9 8-15 0-25M122 46c-8-9 8-15 0-25M148 54c-8-9 8-15 0-25"
    />
    <path className={styles.line} d="m168 92 34-34M160 90l30-42" />
    <path
      className="illustration_secondary"
      d="M70 92c2-14 14-16 22-13 6-9 18-9 24-2 8-7 20-5 24 3 10-5 24-1 27 12z"
    />
    <circle className="illustration_white" cx="100" cy="86" r="14" />
    <circle className={styles.ball} cx="140" cy="80" r="13" />
    <path
      className="illustration_primary"
      d="M60 90h120c0 28-16 46-38 54v7H98v-7c-22-8-38-26-38-54z"
    />
    <path
      className="illustration_primary-lighter"
      d="M74 102a4 4 0 0 1 4 3c3 10 9 18 17 23a4 4 0 0 1-4 7c-10-6-18-16-21-28a4 4 0 0 1 4-5z"
    />
  </Illustration>
)
