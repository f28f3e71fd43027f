import clsx from 'clsx'
import type { ReactNode } from 'react'
import { BannerIcon } from '@/components/atoms/Icons/BannerIcon'
import { StarFilledIcon } from '@/components/atoms/Icons/StarFilledIcon'
import { StarOutlinedIcon } from '@/components/atoms/Icons/StarOutlinedIcon'
import styles from './CardTileBanner.module.css'

export interface BannerInfo {
  /** Makes the banner a switch with a star: gets whether it is to be on. */
  toggle?: (isOn: boolean) => void
  starType?: 'filled' | 'outlined'
  alt: string
  /** A class that colours the shape. */
  look?: string
  innerElement?: ReactNode
}

/** A triangle over the corner of a tile's picture. */
export const CardTileBanner = ({ toggle, starType, alt, look, innerElement }: BannerInfo) => {
  const name = `banner: ${alt}`
  const shape = clsx('icon_current', styles.shape, look)
  const isOn = starType === 'filled'
  const Star = isOn ? StarFilledIcon : StarOutlinedIcon
  return (
    <div className={styles.banner}>
      {toggle ? (
        <button
          type="button"
          aria-label={name}
          aria-pressed={isOn}
          className={styles.switch}
          onClick={() => toggle(!isOn)}
        >
          <BannerIcon className={shape} />
          <Star className={styles.star} />
        </button>
      ) : (
        <BannerIcon role="img" aria-label={name} className={shape} />
      )}
      {innerElement}
    </div>
  )
}
