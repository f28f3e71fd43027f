/*
 * Shows `Layout` inside a titled page with one column, with two, and with a picture. The states
 * differ only in the props they pass to `show`, which supplies the page, the first column and the
 * actions bar.
 */
import { Card } from '@/components/atoms/Card/Card'
import { SuccessIllustration } from '@/components/atoms/Illustrations/SuccessIllustration'
import { SampleStore } from '@/components/gallery/SampleStore'
import type { BottomBarConfig } from '@/components/organisms/ActionsBar/types'
import { TitledPage } from '../TitledPage/TitledPage'
import { Layout, type LayoutProps } from './Layout'
import { LayoutBehaviorType } from './LayoutBehaviorType'

const bottomBar: BottomBarConfig = { type: 'actionsBar', actions: [{ label: 'Save' }] }
const card = (title: string) => (
  <Card title={{ children: title }}>What belongs together stands together.</Card>
)

/**
 * Returns a function, so a state is built only when it is called. The props are spread after
 * `bottomBar`, so a state could bring its own bar. No state may combine `secondColumn` with
 * `sideImage`, as `Layout` throws then.
 */
const show = (props: LayoutProps) => () => (
  <SampleStore>
    <TitledPage title="My preferences">
      <Layout bottomBar={bottomBar} {...props}>
        {card('First column')}
      </Layout>
    </TitledPage>
  </SampleStore>
)

export const gallery = {
  title: 'Layout',
  states: {
    'One column': show({ topContent: card('Top') }),
    'Two columns': show({ secondColumn: card('Second column'), topContent: card('Top') }),
    'Two columns, actions below': show({
      secondColumn: card('Second column'),
      layoutBehaviorType: LayoutBehaviorType.DoubleColumnCenteredBottomBarAndSideImageOnMobile,
    }),
    'With a picture': show({
      sideImage: <SuccessIllustration />,
      layoutBehaviorType: LayoutBehaviorType.DetailWithImagePage,
    }),
  },
}
