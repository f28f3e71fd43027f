import { Illustration, type IllustrationProps } from './Illustration'
import styles from './Illustration.module.css'

/** The ball is the newest stamp on the card; the last one will be a coffee. */
export const StampsIllustration = (props: IllustrationProps) => (
  <Illustration {...props}>
    <g transform="rotate(-7 120 90)">
      <path
        className="illustration_primary"
        d="M54 30h132a12 12 0 0 1 12 12v15H42V42a12 12 0 0 1 12-12z"
      />
      <path
        className="illustration_white"
        d="M42 56h156v66a12 12 0 0 1-12 12H54a12 12 0 0 1-12-12z"
      />
      <rect className="illustration_secondary" x="56" y="40" width="56" height="7" rx="3.5" />
      <path
        className="illustration_secondary"
        d="M54 78a12 12 0 1 1 24 0 12 12 0 0 1-24 0zm36 0a12 12 0 1 1 24 0 12 12 0 0 1-24 0zm36 0a12 12 0 1 1 24 0 12 12 0 0 1-24 0zm36 0a12 12 0 1 1 24 0 12 12 0 0 1-24 0zM54 112a12 12 0 1 1 24 0 12 12 0 0 1-24 0z"
      />
      <circle className="illustration_background" cx="138" cy="112" r="12" />
      <circle className="illustration_background" cx="102" cy="112" r="12" />
      <path
        className="illustration_primary"
        d="M162 103h20v2h3a6 6 0 0 1 0 12h-4a8 8 0 0 1-7 4h-4a8 8 0 0 1-8-8zm20 5v6h3a3 3 0 0 0 0-6z"
      />
      <circle className={styles.ball} cx="102" cy="112" r="13" />
    </g>
  </Illustration>
)
