/*
 * Puts the card on a titled page without a back link. `Loadable` takes the state of the fetched
 * collection and calls its child with the data, so `StampCard` itself deals only with a collection
 * that is there.
 */
import { type Fetched, Loadable } from '@/components/templates/Loadable/Loadable'
import { TitledPage } from '@/components/templates/TitledPage/TitledPage'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import type { StampCollection } from '../../types/StampCollection'
import { StampCard, type StampCardProps } from './StampCard'

/**
 * Here the collection may still be loading, and `label` is left out because `withLang` adds it.
 */
interface StampCounterProps extends Omit<StampCardProps, 'collection' | 'label'> {
  collection: Fetched<StampCollection>
}

const View = ({
  collection,
  label,
  ...card
}: StampCounterProps & LangProps<'Stamps', 'StampCounter'>) => (
  <TitledPage title={label('Ref: Page title')} hasBackLink={false}>
    <Loadable {...collection}>
      {data => <StampCard {...card} collection={data} label={label} />}
    </Loadable>
  </TitledPage>
)

/** Stamps for coffees, up to one that is free. */
export const StampCounter = withLang(['StampCounter'])(View)
