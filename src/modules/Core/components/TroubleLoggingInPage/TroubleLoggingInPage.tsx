/*
 * Shows the trouble form on a titled page without a navigation bar, once the geographies that it
 * offers have been fetched. Loadable gets the fetched state and hands the plain list to the form,
 * while the other props pass through as they came.
 */
import { type Fetched, Loadable } from '@/components/templates/Loadable/Loadable'
import { TitledPage } from '@/components/templates/TitledPage/TitledPage'
import type { LangProps } from '@/helpers/languages/types'
import type { Geography } from '@/helpers/store/sharedReducer'
import { withLang } from '../../context/withLang'
import { TroubleForm, type TroubleFormProps } from './TroubleForm'

interface TroubleLoggingInPageProps extends Omit<TroubleFormProps, 'geographies'> {
  /**
   * Still in its fetched wrapper here; the form itself takes the bare list, hence the Omit above.
   */
  geographies: Fetched<Geography[]>
}

const View = ({
  geographies,
  ...form
}: TroubleLoggingInPageProps & LangProps<'Core', 'TroubleLoggingInPage'>) => (
  <TitledPage title={form.label('Ref: Page title')} withNavBar={false}>
    <Loadable {...geographies}>{list => <TroubleForm {...form} geographies={list} />}</Loadable>
  </TitledPage>
)

export const TroubleLoggingInPage = withLang(['TroubleLoggingInPage'])(View)
