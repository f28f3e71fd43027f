import { type ReactNode, useState } from 'react'
import { BottomBar } from '@/components/organisms/ActionsBar/BottomBar'
import type { BottomBarConfig } from '@/components/organisms/ActionsBar/types'
import { useNetworkReturn } from '@/helpers/fetch/useNetworkReturn'
import { isExternalLink } from '@/helpers/links/isExternalLink'
import { Loadable } from '../Loadable/Loadable'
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

/**
 * Whether there was a network since the page was opened. Without one, a frame shows what the browser
 * says about that, and stays so. One that has loaded is never taken away: somebody may write in it.
 */
const useNetwork = () => {
  const [wasOnline, setWasOnline] = useState(navigator.onLine)
  const onRetry = () => setWasOnline(navigator.onLine)
  useNetworkReturn(!wasOnline, () => setWasOnline(true))
  return { wasOnline, onRetry }
}

/** Shows a page of somebody else within the frame of the app. */
export const PageWithIframe = ({
  title,
  hideBackButton,
  iFrameUrl,
  onIFrameLoad,
  bottomBar,
  children,
}: PageWithIframeProps) => {
  const { wasOnline, onRetry } = useNetwork()
  return (
    <TitledPage title={title} hasBackLink={!hideBackButton}>
      {isExternalLink({ to: iFrameUrl }) && (
        <Loadable data={wasOnline ? iFrameUrl : undefined} hasFailed onRetry={onRetry}>
          {url => (
            <iframe
              className={styles.iframe}
              title={title}
              src={url}
              sandbox={allowed}
              onLoad={onIFrameLoad}
            />
          )}
        </Loadable>
      )}
      {children}
      {bottomBar && <BottomBar bottomBar={bottomBar} />}
    </TitledPage>
  )
}
