/*
 * Lays out an account page: a titled page around a layout with an illustration at its side and a
 * bar of actions at the bottom. The props are divided on the way: those for layout and bar are
 * taken out, and the rest goes on to `TitledPage`.
 */
import type { ReactNode } from 'react'
import { LoginIllustration } from '@/components/atoms/Illustrations/LoginIllustration'
import {
  type BottomBarAction,
  BottomBarPosition,
  BottomBarType,
} from '@/components/organisms/ActionsBar/types'
import { Layout, type LayoutProps } from '@/components/templates/Layout/Layout'
import { TitledPage, type TitledPageProps } from '@/components/templates/TitledPage/TitledPage'

/**
 * `actionsBarTopContent` comes in with the props of `TitledPage`, but is shown in the bar, above
 * or beside nothing else of the page's content.
 */
interface AccountFrameProps extends TitledPageProps, Pick<LayoutProps, 'layoutBehaviorType'> {
  actions: BottomBarAction[]
  actionsPosition?: BottomBarPosition
  children: ReactNode
}

/** What the pages around an account have in common: their actions end them, beside a picture. */
export const AccountFrame = ({
  layoutBehaviorType,
  actions,
  actionsPosition = BottomBarPosition.STATIC,
  actionsBarTopContent,
  children,
  ...page
}: AccountFrameProps) => (
  <TitledPage {...page}>
    <Layout
      sideImage={<LoginIllustration />}
      layoutBehaviorType={layoutBehaviorType}
      bottomBar={{
        type: BottomBarType.ACTIONS_BAR,
        position: actionsPosition,
        topContent: actionsBarTopContent,
        actions,
      }}
    >
      {children}
    </Layout>
  </TitledPage>
)
