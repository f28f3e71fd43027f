import clsx from 'clsx'
import type { SVGProps } from 'react'
import styles from './Illustration.module.css'

export type IllustrationProps = Omit<SVGProps<SVGSVGElement>, 'children'>

/**
 * A picture beside a text that says the same: only for the eye, unless it has an `aria-label`. All of
 * them share their ground.
 */
export const Illustration = ({ className, children, ...props }: SVGProps<SVGSVGElement>) => (
  <svg
    xmlns="http://www.w3.org/2000/svg"
    viewBox="0 0 240 160"
    aria-hidden
    className={clsx(styles.illustration, className)}
    {...(props['aria-label'] && { role: 'img', 'aria-hidden': undefined })}
    {...props}
  >
    <path className="illustration_background" d="M32 150a88 88 0 0 1 176 0z" />
    <path
      className="illustration_secondary"
      d="M201 150c-3-12-10-18-20-18 1 11 9 18 20 18zm0 0c-2-16 3-26 14-31 5 13 0 25-14 31z"
    />
    {children}
    <path className={styles.line} d="M16 152h208" />
  </svg>
)
