/*
 * The bar at the top of a page: a caption on one side and, for signed-in users, links on the
 * other. The caption's type decides between a page title with a back button and a link that names
 * the current site. The site, the session and the data of the links come from the store, so a page
 * passes only its caption and what to hide.
 */
import type { ReactNode } from 'react'
import { useSelector } from 'react-redux'
import { Link } from 'wouter'
import { BuildingIcon } from '@/components/atoms/Icons/BuildingIcon'
import { ChevronDownIcon } from '@/components/atoms/Icons/ChevronDownIcon'
import { ChevronLeftWithDotIcon } from '@/components/atoms/Icons/ChevronLeftWithDotIcon'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import { serviceTypes } from '@/helpers/modules/serviceTypes'
import { appHistory } from '@/helpers/navigation/appHistory'
import { getHistoryEntry } from '@/helpers/navigation/historyEntry'
import { homePath } from '@/helpers/navigation/homePath'
import type { RootState } from '@/helpers/store/types'
import { hasSession } from '@/helpers/tokens/hasSession'
import { CaptionType } from './CaptionType'
import styles from './TitleBar.module.css'
import { TitleBarLinks } from './TitleBarLinks'

export interface Caption {
  captionType?: CaptionType
  /** For `DISPLAY_PAGE_TITLE`. */
  title?: ReactNode
  /**
   * Counts only with `DISPLAY_PAGE_TITLE`, as the site link comes without a back button.
   */
  hideBackButton?: boolean
}

export interface TitleBarProps {
  /** By default the current site, which leads to the choice of another. */
  caption?: Caption
  /**
   * Leaves the notifications and the cart in place.
   */
  hideAccountLink?: boolean
  /**
   * Drops all links, whatever `hideAccountLink` says.
   */
  hideLinks?: boolean
}

// A page that a link from outside has opened has nothing of the app behind it.
const goBack = () =>
  getHistoryEntry().before.length > 0 ? appHistory.goBack() : appHistory.replace(homePath)

/**
 * `withModuleLang` supplies `label`, so the bar uses it without props.
 */
const BackButton = withModuleLang()(({ label }: LangProps) => (
  <button
    type="button"
    id="BackButton"
    className={styles.back}
    aria-label={label('previous')}
    onClick={goBack}
  >
    <ChevronLeftWithDotIcon />
  </button>
))

/** Names the current site and leads to the choice of another. */
const SiteLink = () => {
  // Undefined as long as the context has no site; the link is drawn all the same.
  const name = useSelector((state: RootState) => state.Core.context.site?.name)
  return (
    <Link to={serviceTypes.Sites.path} className={styles.site}>
      <BuildingIcon />
      <span className="ellipsis">{name}</span>
      <ChevronDownIcon />
    </Link>
  )
}

/**
 * Any type other than `DISPLAY_PAGE_TITLE`, or none, shows the site, even if a `title` is given.
 * With that type but no title the `h1` is left out, so there is no empty heading.
 */
export const TitleBar = ({ caption = {}, hideAccountLink, hideLinks }: TitleBarProps) => {
  // Without a session `TitleBarLinks` is not drawn at all, so no module is asked for its cart
  // either.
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
