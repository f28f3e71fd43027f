import type { ReactNode } from 'react'
import { BottomBar } from '@/components/organisms/ActionsBar/BottomBar'
import type { BottomBarConfig } from '@/components/organisms/ActionsBar/types'
import { isExternalLink } from '@/helpers/links/isExternalLink'
import { TitledPage } from '../TitledPage/TitledPage'
import styles from './PageWithIframe.module.css'

interface PageWithIframeProps {
  title: string
  hideBackButton?: boolean
  /** Only web addresses are shown. */
  iFrameUrl?: string
  onIFrameLoad?: () => void
  bottomBar?: BottomBarConfig
  children?: ReactNode
}

/** Shows a page of somebody else within the frame of the app. */
export const PageWithIframe = ({
  title,
  hideBackButton,
  iFrameUrl,
  onIFrameLoad,
  bottomBar,
  children,
}: PageWithIframeProps) => (
  <TitledPage title={title} hasBackLink={!hideBackButton}>
    {isExternalLink({ to: iFrameUrl }) && (
      <iframe className={styles.iframe} title={title} src={iFrameUrl} onLoad={onIFrameLoad} />
    )}
    {children}
    {bottomBar && <BottomBar bottomBar={bottomBar} />}
  </TitledPage>
)
