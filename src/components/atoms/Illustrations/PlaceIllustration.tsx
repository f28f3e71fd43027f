import { Illustration, type IllustrationProps } from './Illustration'
import styles from './Illustration.module.css'

/** The ball has found its place on the map. */
export const PlaceIllustration = (props: IllustrationProps) => (
  <Illustration {...props}>
    <path className="illustration_white" d="m52 118 45-12v34l-45 12z" />
    <path className="illustration_secondary" d="m97 106 46 12v34l-46-12z" />
    <path className="illustration_white" d="m143 118 45-12v34l-45 12z" />
    <path
      className="illustration_primary"
      d="M120 134c-4 0-38-42-38-70a38 38 0 0 1 76 0c0 28-34 70-38 70z"
    />
    <circle className="illustration_white" cx="120" cy="64" r="21" />
    <circle className={styles.ball} cx="120" cy="64" r="13" />
  </Illustration>
)
