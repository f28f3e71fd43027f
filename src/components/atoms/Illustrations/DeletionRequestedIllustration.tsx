import { Illustration, type IllustrationProps } from './Illustration'
import styles from './Illustration.module.css'

/** A badge with the ball as its face, which somebody still has to take back. */
export const DeletionRequestedIllustration = (props: IllustrationProps) => (
  <Illustration {...props}>
    <path className="illustration_secondary" d="M98 8h12v26H98z" />
    <rect className="illustration_white" x="60" y="28" width="88" height="123" rx="10" />
    <rect className="illustration_primary" x="92" y="24" width="24" height="11" rx="5.5" />
    <path className="illustration_primary" d="M78 112a26 26 0 0 1 52 0z" />
    <circle className={styles.ball} cx="104" cy="70" r="13" />
    <path className="illustration_primary-lighter" d="M78 122h52v6H78zm0 12h30v6H78z" />
    <circle className="illustration_secondary" cx="158" cy="118" r="32" />
    <path className={styles.mark} d="M158 101v18l12 8" />
  </Illustration>
)
