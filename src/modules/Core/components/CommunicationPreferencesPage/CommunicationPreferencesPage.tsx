import { useState } from 'react'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import type { CommunicationPreferences } from '../../types/UserContext'
import { AccountFrame } from '../AccountFrame/AccountFrame'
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
    <AccountFrame
      title={label('Ref: Page title')}
      actions={[
        {
          label: label('apply', { textTransform: 'capitalize' }),
          action: () => onApply(answers),
        },
      ]}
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
    </AccountFrame>
  )
}

/** Which messages the user wants to get. */
export const CommunicationPreferencesPage = withLang(['CommunicationPreferencesPage'])(View)
