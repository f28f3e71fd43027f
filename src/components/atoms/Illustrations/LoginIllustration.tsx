import clsx from 'clsx'
import type { IllustrationProps } from './Illustration'
import styles from './Illustration.module.css'
import { Person } from './Person'

/** A site and its people in the morning. It fills the box that it is given. */
export const LoginIllustration = ({ className, ...props }: IllustrationProps) => (
  <svg
    xmlns="http://www.w3.org/2000/svg"
    viewBox="0 0 480 360"
    preserveAspectRatio="xMidYMax slice"
    aria-hidden
    className={clsx(styles.scene, className)}
    {...props}
  >
    <path className="illustration_background" d="M0 0h480v360H0z" />
    <path
      className="illustration_white"
      d="M122 68h46a12 12 0 0 1 0 24h-46a12 12 0 0 1 0-24zM147 48a21 21 0 1 1 0 42 21 21 0 0 1 0-42zM354 44h32a9 9 0 0 1 0 18h-32a9 9 0 0 1 0-18zM369 29a15 15 0 1 1 0 30 15 15 0 0 1 0-30z"
    />
    <circle className={styles.ball} cx="322" cy="186" r="48" />
    <path
      className="illustration_primary-lighter"
      d="M0 244c50-40 100-50 150-40 70 14 110 40 180 20 60-18 100-10 150 20v80H0z"
    />
    <path className="illustration_white" d="M66 322V196a6 6 0 0 1 6-6h98v132z" />
    <path className="illustration_tertiary" d="M88 206h9v9h9v9h-9v9h-9v-9h-9v-9h9z" />
    <path className="illustration_primary" d="M160 322V132a6 6 0 0 1 6-6h56a6 6 0 0 1 6 6v190z" />
    <path className={styles.windows} d="M176 142v170M194 142v170M212 142v170" />
    <path className="illustration_white" d="m402 236 46 86h-92z" />
    <path className="illustration_primary" d="m402 272 18 50h-36z" />
    <path className="illustration_secondary" d="M0 320h480v40H0z" />
    <Person x={134} clothes="tertiary" arm="M13-84l14-10 3-18" hand={[31, -119]}>
      <path className="illustration_secondary" d="M-15-112a15 15 0 0 1 30 0h5v4h-35z" />
    </Person>
    <Person x={256} clothes="white" skin={styles.deepSkin} arm="M13-84l5 18-8 6" hand={[5, -57]}>
      <circle className="illustration_primary" cy="-126" r="7" />
      <path
        className="illustration_primary"
        d="M-13-108a13 13 0 0 1 26 0c-9 0-13-3-15-7-2 4-5 7-11 7z"
      />
      <rect className="illustration_primary" x="-13" y="-78" width="18" height="24" rx="2" />
    </Person>
    <Person x={332} clothes="secondary" arm="M13-84l9 16 8-10" hand={[33, -83]}>
      <path
        className="illustration_primary"
        d="M-13-108a13 13 0 0 1 26 0c-9 0-13-3-15-7-2 4-5 7-11 7z"
      />
      <rect className="illustration_primary" x="30" y="-98" width="9" height="17" rx="2" />
    </Person>
  </svg>
)
