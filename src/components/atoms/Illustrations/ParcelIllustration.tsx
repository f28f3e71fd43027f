import { Illustration, type IllustrationProps } from './Illustration'
import styles from './Illustration.module.css'

/** A parcel opens, and the ball jumps out. */
export const ParcelIllustration = (props: IllustrationProps) => (
  <Illustration {...props}>
    <circle className={styles.ball} cx="120" cy="38" r="13" />
    <circle className="illustration_tertiary" cx="78" cy="36" r="5" />
    <path className="illustration_secondary" d="m88 10 9 4-4 9-9-4z" />
    <circle className="illustration_primary-lighter" cx="152" cy="16" r="5" />
    <path className="illustration_tertiary" d="m166 34 10 3-3 10-10-3z" />
    <path className="illustration_secondary" d="m72 84-18-18 44-6 22 24zm96 0 18-18-44-6-22 24z" />
    <path className="illustration_primary" d="M72 84h96v62a5 5 0 0 1-5 5H77a5 5 0 0 1-5-5z" />
    <path className="illustration_primary-lighter" d="M110 84h20v24l-10-7-10 7z" />
  </Illustration>
)
