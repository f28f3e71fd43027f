import clsx from 'clsx'
import { type ReactNode, useEffect } from 'react'
import { useLocation } from 'wouter'
import { useKeyboardVisible } from '@/components/hooks/useKeyboardVisible'
import { BottomBar } from '@/components/organisms/ActionsBar/BottomBar'
import type { BottomBarConfig } from '@/components/organisms/ActionsBar/types'
import { type Caption, TitleBar } from '@/components/organisms/TitleBar/TitleBar'
import { rescue } from '@/helpers/rescue/rescue'
import styles from './DefaultPage.module.css'
import { FrameContext } from './FrameContext'
import { Navigation } from './Navigation'
import { usePageTitle } from './usePageTitle'
import { useStartAtTop } from './useStartAtTop'

export interface DefaultPageProps {
  titleBar?: Caption
  /** Stays in view below the title bar. */
  topBar?: ReactNode
  /** Shown when it has actions. */
  bottomBar?: BottomBarConfig
  withNavBar?: boolean
  /** `pageBackground` is the name of a background class. */
  stylingOptions?: { pageBackground?: string }
  hideAccountLink?: boolean
  /** Those of the title bar: the user has yet to agree to something before they lead anywhere. */
  hideLinks?: boolean
  className?: string
  /** The page itself is still to come. */
  isStandIn?: boolean
  children?: ReactNode
}

/** The frame of every page. The window itself scrolls; the bars stay in view. */
export const DefaultPage = ({
  titleBar,
  topBar,
  bottomBar,
  withNavBar = true,
  stylingOptions,
  hideAccountLink,
  hideLinks = false,
  className,
  isStandIn = false,
  children,
}: DefaultPageProps) => {
  useStartAtTop()
  usePageTitle()
  useEffect(() => {
    if (!isStandIn) rescue.end()
  }, [isStandIn])
  const isTyping = useKeyboardVisible()
  const [path] = useLocation()
  const isEntrance = path.startsWith('/access')
  const hasNavBar = withNavBar && !isEntrance
  return (
    <FrameContext value>
      <div
        id="Page"
        className={clsx(
          styles.page,
          hasNavBar && styles.withNavBar,
          stylingOptions?.pageBackground ?? 'background_neutral',
          className,
        )}
      >
        {(titleBar || topBar) && (
          <div className={styles.top}>
            {titleBar && (
              <TitleBar
                caption={titleBar}
                hideAccountLink={hideAccountLink}
                hideLinks={hideLinks || isEntrance}
              />
            )}
            {topBar}
          </div>
        )}
        <div className={styles.body}>
          <div id="Content" className={styles.content}>
            <main className={styles.main}>{children}</main>
            {bottomBar?.actions?.length ? <BottomBar bottomBar={bottomBar} /> : null}
          </div>
          {hasNavBar && (
            <footer className={clsx(styles.navigation, isTyping && styles.still)}>
              <Navigation />
            </footer>
          )}
        </div>
      </div>
    </FrameContext>
  )
}
