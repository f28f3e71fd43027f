import type { ReactNode } from 'react'
import { useSelector } from 'react-redux'
import { hasSession } from '@/helpers/tokens/hasSession'
import { BackButton } from './BackButton'
import { CaptionType } from './CaptionType'
import { SiteLink } from './SiteLink'
import styles from './TitleBar.module.css'
import { TitleBarLinks } from './TitleBarLinks'

export interface Caption {
  captionType?: CaptionType
  /** For `DISPLAY_PAGE_TITLE`. */
  title?: ReactNode
  hideBackButton?: boolean
}

export interface TitleBarProps {
  /** By default the current site, which leads to the choice of another. */
  caption?: Caption
  hideAccountLink?: boolean
  hideLinks?: boolean
}

export const TitleBar = ({ caption = {}, hideAccountLink, hideLinks }: TitleBarProps) => {
  const isSignedIn = useSelector(hasSession)
  const { captionType, title, hideBackButton } = caption
  return (
    <header className={styles.titleBar}>
      <div className={styles.content}>
        {captionType === CaptionType.DISPLAY_PAGE_TITLE ? (
          <>
            {!hideBackButton && <BackButton />}
            {title && <h1 className={styles.title}>{title}</h1>}
          </>
        ) : (
          <SiteLink />
        )}
        {isSignedIn && !hideLinks && <TitleBarLinks hideAccountLink={hideAccountLink} />}
      </div>
    </header>
  )
}
