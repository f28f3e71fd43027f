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

/** All that such a page may need, but not to lead the whole app away. */
const allowed =
  'allow-scripts allow-same-origin allow-forms allow-popups allow-popups-to-escape-sandbox allow-downloads allow-modals'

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
      <iframe
        className={styles.iframe}
        title={title}
        src={iFrameUrl}
        sandbox={allowed}
        onLoad={onIFrameLoad}
      />
    )}
    {children}
    {bottomBar && <BottomBar bottomBar={bottomBar} />}
  </TitledPage>
)
