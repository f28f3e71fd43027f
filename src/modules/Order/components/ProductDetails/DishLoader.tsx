import { type Fetched, Loadable } from '@/components/templates/Loadable/Loadable'
import { TitledPage } from '@/components/templates/TitledPage/TitledPage'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'

const View = ({ label, ...menu }: Fetched<unknown> & LangProps<'Order', 'ProductDetails'>) => (
  <TitledPage title={label('Ref: Page title')} withNavBar={false}>
    <Loadable {...menu}>{() => null}</Loadable>
  </TitledPage>
)

/** Stands in the place of a dish whose menu is not there yet. */
export const DishLoader = withLang(['ProductDetails'])(View)
