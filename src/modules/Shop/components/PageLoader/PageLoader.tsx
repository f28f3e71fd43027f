/*
 * Shows how the fetch of a dish is going under the title of its page, and draws nothing below that
 * title once the data has arrived.
 */
import { type Fetched, Loadable } from '@/components/templates/Loadable/Loadable'
import { TitledPage } from '@/components/templates/TitledPage/TitledPage'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'

const View = ({ label, ...fetched }: Fetched<unknown> & LangProps<'Shop', 'ProductDetails'>) => (
  <TitledPage title={label('Ref: Page title')} withNavBar={false}>
    <Loadable {...fetched}>{() => null}</Loadable>
  </TitledPage>
)

/** Stands in the place of a dish that isn't there yet. */
export const PageLoader = withLang(['ProductDetails'])(View)
