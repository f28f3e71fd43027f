import { type ReactNode, use } from 'react'
import { CaptionType } from '@/components/organisms/TitleBar/CaptionType'
import { DefaultPage } from './DefaultPage'
import { FrameContext } from './FrameContext'

const emptyBar = { captionType: CaptionType.DISPLAY_PAGE_TITLE, hideBackButton: true }

/** Keeps the bars in view where something else stands in for a page. */
export const Framed = ({ children }: { children: ReactNode }) =>
  use(FrameContext) ? (
    children
  ) : (
    <DefaultPage titleBar={emptyBar} isStandIn>
      {children}
    </DefaultPage>
  )
