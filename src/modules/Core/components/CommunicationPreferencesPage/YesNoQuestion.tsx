/*
 * Shows a question as a card with two radio buttons, of which at most one is checked. It keeps no
 * answer itself: a choice goes to onAnswer, and the mark moves when the parent passes the new
 * answer back.
 */
import { useId } from 'react'
import { Card } from '@/components/atoms/Card/Card'
import { TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { ListControlType } from '@/components/molecules/ListControl/ListControlType'
import { List } from '@/components/organisms/List/List'
import type { LangProps } from '@/helpers/languages/types'
import { communicationPreferencesCodes } from '../../config/communicationPreferences'

interface YesNoQuestionProps {
  question: string
  /** One of `communicationPreferencesCodes`, when there is an answer. */
  answer: string | undefined
  /**
   * Gets the code of the chosen item. An empty selection is ignored, so an answer can be changed
   * but not withdrawn.
   */
  onAnswer: (answer: string) => void
  label: LangProps<'Core', 'CommunicationPreferencesPage'>['label']
}

export const YesNoQuestion = ({ question, answer, onAnswer, label }: YesNoQuestionProps) => {
  // Serves twice: it ties the group to its title for screen readers, and it is the name the two
  // radio buttons share. Being unique for each instance, it keeps several questions on a page from
  // forming one group.
  const id = useId()
  const { allow, reject } = communicationPreferencesCodes
  return (
    <Card
      className="mb-M"
      title={{ id, tag: TitleTag.H3, size: TitleSize.BODYMBOLD, children: question }}
    >
      <List
        role="radiogroup"
        aria-labelledby={id}
        items={[
          { id: allow, label: label('Yes') },
          { id: reject, label: label('No') },
        ].map(item => ({
          ...item,
          control: {
            type: ListControlType.RADIO,
            props: { name: id, value: item.id, checked: item.id === answer },
          },
        }))}
        onChange={([chosen]) => chosen && onAnswer(chosen.id)}
      />
    </Card>
  )
}
