/*
 * Puts the content of a page into a titled layout with an illustration at its side and a static
 * bar of actions. `actions` and `children` are taken out for the layout, and the remaining props
 * go to `TitledPage` unchanged, so title and navigation stay with the caller.
 */
import type { ReactNode } from 'react'
import { LoginIllustration } from '@/components/atoms/Illustrations/LoginIllustration'
import {
  type BottomBarAction,
  BottomBarPosition,
  BottomBarType,
} from '@/components/organisms/ActionsBar/types'
import { Layout } from '@/components/templates/Layout/Layout'
import { TitledPage, type TitledPageProps } from '@/components/templates/TitledPage/TitledPage'

interface AccountFrameProps extends TitledPageProps {
  actions: BottomBarAction[]
  children: ReactNode
}

/** What the pages of the account have in common: their actions end them, beside a picture. */
export const AccountFrame = ({ actions, children, ...page }: AccountFrameProps) => (
  <TitledPage {...page}>
    <Layout
      sideImage={<LoginIllustration />}
      bottomBar={{ type: BottomBarType.ACTIONS_BAR, position: BottomBarPosition.STATIC, actions }}
    >
      {children}
    </Layout>
  </TitledPage>
)
