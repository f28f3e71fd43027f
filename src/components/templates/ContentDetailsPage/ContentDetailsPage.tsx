import type { ReactNode } from 'react'
import { ActionsBar } from '@/components/organisms/ActionsBar/ActionsBar'
import { CaptionType } from '@/components/organisms/TitleBar/CaptionType'
import { Column } from '../Container/Column'
import { Container } from '../Container/Container'
import { useSideBySide } from '../Container/useSideBySide'
import { DefaultPage } from '../DefaultPage/DefaultPage'
import { ContentDetailsHeader, type ContentDetailsHeaderProps } from './ContentDetailsHeader'

interface ContentDetailsPageProps {
  title?: ReactNode
  hideBackButton?: boolean
  header?: ContentDetailsHeaderProps
  /** Below the header. */
  sideChildren?: ReactNode
  /** Comes first, whatever the width of the screen. */
  notificationContent?: ReactNode
  /** The content of the actions bar. */
  actions?: ReactNode
  className?: string
  children?: ReactNode
}

/** One thing with its picture: the header beside the content, or above it on narrow screens. */
export const ContentDetailsPage = ({
  title,
  hideBackButton = false,
  header,
  sideChildren,
  notificationContent,
  actions,
  className,
  children,
}: ContentDetailsPageProps) => {
  const isWide = useSideBySide()
  return (
    <DefaultPage
      withNavBar={false}
      className={className}
      titleBar={
        title ? { captionType: CaptionType.DISPLAY_PAGE_TITLE, title, hideBackButton } : undefined
      }
    >
      <Container>
        <Column.Side>
          {!isWide && notificationContent}
          <ContentDetailsHeader {...header} />
          {sideChildren}
        </Column.Side>
        <Column.Main>
          {isWide && notificationContent}
          {children}
        </Column.Main>
        {actions && <ActionsBar>{actions}</ActionsBar>}
      </Container>
    </DefaultPage>
  )
}
