import { Card } from '@/components/atoms/Card/Card'
import { SampleStore } from '@/components/gallery/SampleStore'
import { Layout } from '../Layout/Layout'
import { MainWidth } from '../Layout/MainWidth'
import { TitledPage } from './TitledPage'

const paragraph =
  'The canteen on the ground floor opens at half past six. Breakfast is served until ten, lunch until two. Ask at the counter for dishes without gluten.'

const Cards = ({ count }: { count: number }) =>
  Array.from({ length: count }, (_, index) => (
    <Card key={index} className="mb-M" title={{ children: `Notice ${index + 1}` }}>
      {paragraph}
    </Card>
  ))

const actions = [{ label: 'Book a table' }, { label: 'See the menu' }]

export const gallery = {
  title: 'Titled page',
  states: {
    'Long, with actions': () => (
      <SampleStore>
        <TitledPage title="Canteen" actions={actions}>
          <Layout>
            <Cards count={8} />
          </Layout>
        </TitledPage>
      </SampleStore>
    ),
    'Short, with actions': () => (
      <SampleStore>
        <TitledPage title="Canteen" actions={actions}>
          <Layout>
            <Cards count={1} />
          </Layout>
        </TitledPage>
      </SampleStore>
    ),
    'Wide column': () => (
      <SampleStore>
        <TitledPage title="Canteen">
          <Layout mainWidth={MainWidth.WIDE}>
            <Cards count={3} />
          </Layout>
        </TitledPage>
      </SampleStore>
    ),
    'Without services': () => (
      <SampleStore services={0} notifications={0}>
        <TitledPage title="Canteen" withNavBar={false}>
          <Layout>
            <Cards count={2} />
          </Layout>
        </TitledPage>
      </SampleStore>
    ),
  },
}
