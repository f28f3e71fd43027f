import clsx from 'clsx'
import type { SVGProps } from 'react'
import styles from './Picture.module.css'

export type PictureProps = Omit<SVGProps<SVGSVGElement>, 'children'>

/**
 * Stands where a thing has no picture of its own. What is drawn lies in the middle, and its ground
 * goes on beyond the frame of 120 by 120, so that it fills a box of any form.
 */
export const Picture = ({ className, children, ...props }: SVGProps<SVGSVGElement>) => (
  <svg
    xmlns="http://www.w3.org/2000/svg"
    viewBox="0 0 120 120"
    aria-hidden
    className={clsx(styles.picture, className)}
    {...props}
  >
    {children}
  </svg>
)
