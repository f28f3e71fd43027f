/*
 * Builds the gallery's states of a titled page with one helper: each state picks a number of cards
 * and overrides props of the page or of the layout inside it.
 */
import { Card } from '@/components/atoms/Card/Card'
import { SampleStore } from '@/components/gallery/SampleStore'
import { Layout, type LayoutProps } from '../Layout/Layout'
import { MainWidth } from '../Layout/MainWidth'
import { TitledPage, type TitledPageProps } from './TitledPage'

const paragraph =
  'The canteen on the ground floor opens at half past six. Breakfast is served until ten, lunch until two. Ask at the counter for dishes without gluten.'

/**
 * Gives back a function, so a state is rendered only when that is called. The page's props are
 * spread after the title, so a state may replace "Canteen".
 */
const show =
  (count: number, page: TitledPageProps = {}, layout: LayoutProps = {}) =>
  () => (
    <SampleStore>
      <TitledPage title="Canteen" {...page}>
        <Layout {...layout}>
          {Array.from({ length: count }, (_, index) => (
            <Card key={index} className="mb-M" title={{ children: `Notice ${index + 1}` }}>
              {paragraph}
            </Card>
          ))}
        </Layout>
      </TitledPage>
    </SampleStore>
  )

const actions = [{ label: 'Book a table' }, { label: 'See the menu' }]

export const gallery = {
  title: 'Titled page',
  states: {
    'Long, with actions': show(8, { actions }),
    'Short, with actions': show(1, { actions }),
    'Wide column': show(3, {}, { mainWidth: MainWidth.WIDE }),
    'Without services': show(2, { withNavBar: false }),
  },
}
