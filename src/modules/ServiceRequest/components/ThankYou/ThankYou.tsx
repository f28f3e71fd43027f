/*
 * Thanks the user for feedback or for a complaint with one shared view. The two exports differ
 * just in the texts that withLang gives them, so a key used in the view has to exist in both sets.
 * The way back leads to the request whose id is in the route, which is why the page belongs on a
 * route with such a parameter.
 */
import { useParams } from 'wouter'
import { SuccessIllustration } from '@/components/atoms/Illustrations/SuccessIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { fillPath } from '@/helpers/navigation/fillPath'
import { pagePaths } from '../../config'
import { withLang } from '../../context/withLang'

const View = ({ label }: LangProps<'ServiceRequest', 'FeedbackSuccess' | 'ComplainSuccess'>) => {
  // A route parameter may be undefined by its type; the default keeps id a string for fillPath.
  const { id = '' } = useParams()
  return (
    <NoticePage
      img={<SuccessIllustration />}
      title={label('thank you', capitalize)}
      content={label('Ref: Body')}
      actions={[
        {
          label: label('to home (as in navigate to the homepage)', capitalize),
          action: () => appHistory.push('/'),
        },
        {
          label: label('Back to this service request'),
          action: () => appHistory.returnTo(fillPath(pagePaths.Details, { id })),
        },
      ]}
    />
  )
}

export const FeedbackSuccess = withLang(['FeedbackSuccess'])(View)
export const ComplainSuccess = withLang(['ComplainSuccess'])(View)
