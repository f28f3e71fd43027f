/*
 * Shows a survey from another address inside a frame, with two buttons below it: one to the list
 * of surveys, one to the home page. Nothing here learns whether the survey was finished, so both
 * buttons are there from the start.
 */
import { BottomBarType } from '@/components/organisms/ActionsBar/types'
import { PageWithIframe } from '@/components/templates/PageWithIframe/PageWithIframe'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { homePath } from '@/helpers/navigation/homePath'
import { pagePaths } from '../../config'
import { withLang } from '../../context/withLang'

const View = ({ url, label }: { url: string } & LangProps<'Surveys', 'Survey'>) => (
  <PageWithIframe
    title={label('Ref: Page title')}
    iFrameUrl={url}
    bottomBar={{
      type: BottomBarType.ACTIONS_BAR,
      actions: [
        {
          label: label('Ref: Take another survey'),
          // Adds to the history, so going back returns to this survey.
          action: () => appHistory.push(pagePaths.Module),
        },
        { label: label('Ref: Go to Home'), action: () => appHistory.push(homePath) },
      ],
    }}
  />
)

/** A survey that is answered on a page of somebody else. */
export const ExternalSurvey = withLang(['Survey'])(View)
