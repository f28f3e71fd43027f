/*
 * Puts the review form on a titled page and hands the survey's loading state to Loadable. Its
 * render function passes the loaded survey on to ReviewFields, together with the remaining props.
 */
import { type Fetched, Loadable } from '@/components/templates/Loadable/Loadable'
import { TitledPage } from '@/components/templates/TitledPage/TitledPage'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import type { ReviewSurvey } from '../../types/ReviewSurvey'
import { ReviewFields, type ReviewFieldsProps } from './ReviewFields'

/**
 * The same props as ReviewFields, except that the survey is still in its fetched form and the
 * label comes from withLang.
 */
interface ReviewFormProps extends Omit<ReviewFieldsProps, 'survey' | 'label'> {
  survey: Fetched<ReviewSurvey>
}

const View = ({ survey, label, ...form }: ReviewFormProps & LangProps<'Review', 'ReviewForm'>) => (
  <TitledPage title={label('Ref: Page title')} withNavBar={false}>
    <Loadable {...survey}>
      {data => <ReviewFields {...form} survey={data} label={label} />}
    </Loadable>
  </TitledPage>
)

export const ReviewForm = withLang(['ReviewForm'])(View)
