/*
 * Lays out a closing message: a picture at the side, headings and texts, and a bar with the next
 * steps. `TitledPage` gives the title bar and background, and `Layout` places the parts in its
 * success form. Every part is optional, and one that is left out leaves no empty element behind.
 */
import type { ReactNode } from 'react'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import {
  type BottomBarAction,
  BottomBarPosition,
  BottomBarType,
} from '@/components/organisms/ActionsBar/types'
import { Layout } from '../Layout/Layout'
import { LayoutBehaviorType } from '../Layout/LayoutBehaviorType'
import { TitledPage } from '../TitledPage/TitledPage'
import styles from './NoticePage.module.css'

interface NoticePageProps {
  /**
   * Goes on the element around the texts, not on the page.
   */
  id?: string
  hasBackLink?: boolean
  /** In the title bar. */
  pageTitle?: ReactNode
  /**
   * An h2 when `pageTitle` is given, and otherwise the h1, so that the page does not lack a main
   * heading.
   */
  title?: ReactNode
  subtitle?: ReactNode
  /**
   * Stands in a paragraph, so it should be text or inline elements; blocks belong in `note` or
   * `children`.
   */
  content?: ReactNode
  note?: ReactNode
  img?: ReactNode
  /**
   * An empty list counts as none: the bar is left out.
   */
  actions?: BottomBarAction[]
  topContent?: ReactNode
  withNavBar?: boolean
  children?: ReactNode
}

/** Tells how something ended, and where to go from here. */
export const NoticePage = ({
  id,
  hasBackLink = false,
  pageTitle = '',
  title,
  subtitle,
  content,
  note,
  img,
  actions,
  topContent,
  withNavBar,
  children,
}: NoticePageProps) => (
  <TitledPage
    title={pageTitle}
    hasBackLink={hasBackLink}
    withNavBar={withNavBar}
    stylingOptions={{ pageBackground: 'background_primary_lightest' }}
  >
    <Layout
      layoutBehaviorType={LayoutBehaviorType.SuccessPage}
      sideImage={img}
      topContent={topContent}
      bottomBar={
        actions?.length
          ? { type: BottomBarType.ACTIONS_BAR, position: BottomBarPosition.STATIC, actions }
          : undefined
      }
    >
      <div id={id} className={styles.notice}>
        {(title || subtitle) && (
          <hgroup>
            {title && (
              <Title tag={pageTitle ? TitleTag.H2 : TitleTag.H1} size={TitleSize.HEADLINES}>
                {title}
              </Title>
            )}
            {subtitle && <Title tag={TitleTag.H3}>{subtitle}</Title>}
          </hgroup>
        )}
        {content && <p className="bodySBold">{content}</p>}
        {note && <div className="bodySDefault">{note}</div>}
        {children}
      </div>
    </Layout>
  </TitledPage>
)
