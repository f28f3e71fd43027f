import { type Fetched, Loadable } from '@/components/templates/Loadable/Loadable'
import { TitledPage } from '@/components/templates/TitledPage/TitledPage'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'

const View = ({ label, ...fetched }: Fetched<unknown> & LangProps<'Menus', 'ProductsList'>) => (
  <TitledPage title={label('Ref: Page title')} withNavBar={false}>
    <Loadable {...fetched}>{() => null}</Loadable>
  </TitledPage>
)

/** Stands in the place of a page as long as its facility or its dish isn't there. */
export const PageLoader = withLang(['ProductsList'])(View)
