import { useState } from 'react'
import { LoginIllustration } from '@/components/atoms/Illustrations/LoginIllustration'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { BottomBarPosition, BottomBarType } from '@/components/organisms/ActionsBar/types'
import { Layout } from '@/components/templates/Layout/Layout'
import { TitledPage } from '@/components/templates/TitledPage/TitledPage'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import type { CommunicationPreferences } from '../../types/UserContext'
import { YesNoQuestion } from './YesNoQuestion'

interface CommunicationPreferencesPageProps {
  preferences: CommunicationPreferences
  onApply: (preferences: CommunicationPreferences) => void
}

const View = ({
  preferences,
  onApply,
  label,
}: CommunicationPreferencesPageProps & LangProps<'Core', 'CommunicationPreferencesPage'>) => {
  const [answers, setAnswers] = useState(preferences)

  return (
    <TitledPage title={label('Ref: Page title')}>
      <Layout
        sideImage={<LoginIllustration />}
        bottomBar={{
          type: BottomBarType.ACTIONS_BAR,
          position: BottomBarPosition.STATIC,
          actions: [
            {
              label: label('apply', { textTransform: 'capitalize' }),
              action: () => onApply(answers),
            },
          ],
        }}
      >
        <Title tag={TitleTag.H2} size={TitleSize.HEADLINES} className="mb-M">
          {label('Ref: Things happen while you are away')}
        </Title>
        <YesNoQuestion
          question={label('Ref: Would you like to receive update about offers and promotions?')}
          answer={answers.allowOffers}
          onAnswer={allowOffers => setAnswers({ ...answers, allowOffers })}
          label={label}
        />
        <YesNoQuestion
          question={label('Ref: Would you like to hear about content we think you may like?')}
          answer={answers.allowContent}
          onAnswer={allowContent => setAnswers({ ...answers, allowContent })}
          label={label}
        />
      </Layout>
    </TitledPage>
  )
}

/** Which messages the user wants to get. */
export const CommunicationPreferencesPage = withLang(['CommunicationPreferencesPage'])(View)
