/*
 * Shows two columns in a `Container` with an actions bar, and in a
 * `ContainerWithSideBottomSection` with a card that changes its column with the width.
 */
import { Button } from '@/components/atoms/Button/Button'
import { Card } from '@/components/atoms/Card/Card'
import { ActionsBar } from '@/components/organisms/ActionsBar/ActionsBar'
import { Column } from './Column'
import { Container } from './Container'
import { ContainerWithSideBottomSection } from './ContainerWithSideBottomSection'

/**
 * An array, since `Children.toArray` flattens it into two parts; a fragment would stay a single
 * part, in which `Container` finds no columns. Being an array, it needs the keys.
 */
const columns = [
  <Column.Main key="main">
    <Card title={{ children: 'Soup of the day' }}>Tomatoes, basil and a little cream</Card>
  </Column.Main>,
  <Column.Side key="side">
    <Card title={{ children: 'Allergens' }}>Milk, celery</Card>
  </Column.Side>,
]

export const gallery = {
  title: 'Container',
  states: {
    'Two columns with actions': () => (
      <Container>
        {columns}
        <ActionsBar.Static>
          <Button>Add to cart</Button>
        </ActionsBar.Static>
      </Container>
    ),
    'With a section that changes its column': () => (
      <ContainerWithSideBottomSection sideBottomSection={<Card>Served until two</Card>}>
        {columns}
      </ContainerWithSideBottomSection>
    ),
  },
}
