/*
 * Asks two yes-or-no questions about messages and hands the answers to the caller on "apply". The
 * answers live in the page's own state until then, so leaving without applying changes nothing
 * outside. The question ids double as keys of the preferences, which lets one loop read and write
 * both.
 */
import { useState } from 'react'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { BottomBarPosition } from '@/components/organisms/ActionsBar/types'
import { SurveyQuestion } from '@/components/organisms/SurveyQuestion/SurveyQuestion'
import { QUESTION_TYPES } from '@/helpers/constants/QUESTION_TYPES'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import type { CommunicationPreferences } from '../../types/UserContext'
import { AccountFrame } from '../AccountFrame/AccountFrame'

interface CommunicationPreferencesPageProps {
  preferences: CommunicationPreferences
  onApply: (preferences: CommunicationPreferences) => void
}

/**
 * The texts belong to the same keys as the preferences; a further question also needs its id in
 * the list that View maps over.
 */
const questions = {
  allowOffers: 'Ref: Would you like to receive update about offers and promotions?',
  allowContent: 'Ref: Would you like to hear about content we think you may like?',
} as const

/**
 * The answer ids, which are also the values kept in the preferences. A stored value that equals
 * neither matches no answer.
 */
const communicationPreferencesCodes = { allow: '224960000', reject: '224960001' } as const

const View = ({
  preferences,
  onApply,
  label,
}: CommunicationPreferencesPageProps & LangProps<'Core', 'CommunicationPreferencesPage'>) => {
  // Starts from the preferences of the first render; a later change of the prop doesn't overwrite
  // what the user has chosen meanwhile. An answer replaces its own key in a copy: with offers at
  // "224960000", a "No" to content gives offers "224960000" and content "224960001".
  const [answers, setAnswers] = useState(preferences)
  const { allow, reject } = communicationPreferencesCodes

  return (
    <AccountFrame
      title={label('Ref: Page title')}
      actions={[
        {
          label: label('apply', capitalize),
          // Passes the whole set, including the answers the user hasn't touched.
          action: () => onApply(answers),
        },
      ]}
      actionsPosition={BottomBarPosition.DYNAMIC}
    >
      <Title tag={TitleTag.H2} size={TitleSize.HEADLINES} className="mb-M">
        {label('Ref: Things happen while you are away')}
      </Title>
      {(['allowOffers', 'allowContent'] as const).map(id => (
        <SurveyQuestion
          key={id}
          id={id}
          questionText={label(questions[id])}
          type={QUESTION_TYPES.SINGLE_CHOICE}
          answers={[
            { id: allow, name: label('Yes') },
            { id: reject, name: label('No') },
          ]}
          response={answers[id]}
          setResponse={(_, answer) => setAnswers({ ...answers, [id]: answer })}
        />
      ))}
    </AccountFrame>
  )
}

/** Which messages the user wants to get. */
export const CommunicationPreferencesPage = withLang(['CommunicationPreferencesPage'])(View)
