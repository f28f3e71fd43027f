/*
 * Puts the survey form on a titled page and holds it back until the survey has loaded.
 */
import { type Fetched, Loadable } from '@/components/templates/Loadable/Loadable'
import { TitledPage } from '@/components/templates/TitledPage/TitledPage'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import { SurveyForm, type SurveyFormProps } from './SurveyForm'

/**
 * The form's props, except that the survey may still be on its way and the label comes from
 * withLang.
 */
interface SurveyProps extends Omit<SurveyFormProps, 'survey' | 'label'> {
  survey: Fetched<SurveyFormProps['survey']>
}

const View = ({ survey, label, ...form }: SurveyProps & LangProps<'Surveys', 'Survey'>) => (
  <TitledPage title={label('Ref: Page title')} withNavBar={false}>
    <Loadable {...survey}>{data => <SurveyForm {...form} survey={data} label={label} />}</Loadable>
  </TitledPage>
)

export const Survey = withLang(['Survey'])(View)
