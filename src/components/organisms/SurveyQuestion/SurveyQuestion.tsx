import { useId } from 'react'
import { Card } from '@/components/atoms/Card/Card'
import { FieldMessage } from '@/components/atoms/Field/FieldMessage'
import { RatingStar } from '@/components/atoms/RatingStar/RatingStar'
import { Textarea } from '@/components/atoms/Textarea/Textarea'
import { TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { List } from '@/components/organisms/List/List'
import { ListControlType } from '@/components/organisms/List/ListControlType'
import { QUESTION_TYPES } from '@/helpers/constants/QUESTION_TYPES'
import styles from './SurveyQuestion.module.css'

interface Choice {
  id: string | number
  name: string
}

/** A text, the number of stars as a text, the id of a choice, or those of several. */
export type QuestionResponse = string | Choice['id'] | Choice['id'][]

interface SurveyQuestionProps {
  id: string
  questionText: string
  required?: boolean
  /** Explains the question below its field. */
  helpText?: string
  type: QUESTION_TYPES
  /** Of a text. */
  maxLength?: number
  /** What there is to choose. */
  answers?: Choice[]
  response: QuestionResponse | undefined
  setResponse: (id: string, response: QuestionResponse) => void
  /** What is wrong with the answer. */
  error?: string
}

const { SINGLE_CHOICE, MULTIPLE_CHOICES, RATING } = QUESTION_TYPES

interface FieldProps extends SurveyQuestionProps {
  titleId: string
  errorId: string
}

const Field = ({
  id,
  titleId,
  errorId,
  questionText,
  required,
  type,
  maxLength,
  answers = [],
  response,
  setResponse,
  error,
}: FieldProps) => {
  if (type === RATING) {
    return (
      <RatingStar
        groupName={id}
        question={questionText}
        aria-describedby={errorId}
        required={required}
        value={Number(response ?? 0)}
        onChange={stars => setResponse(id, `${stars}`)}
      />
    )
  }
  if (type !== SINGLE_CHOICE && type !== MULTIPLE_CHOICES) {
    return (
      <Textarea
        id={id}
        label={questionText}
        required={required}
        maxlength={maxLength}
        value={typeof response === 'string' ? response : ''}
        hasError={Boolean(error)}
        aria-describedby={errorId}
        onChange={text => setResponse(id, text)}
      />
    )
  }
  const isSingle = type === SINGLE_CHOICE
  const chosen = [response].flat()
  return (
    <List
      id={id}
      role={isSingle ? 'radiogroup' : 'group'}
      aria-labelledby={titleId}
      aria-describedby={errorId}
      className={styles.choices}
      items={answers.map(answer => ({
        id: answer.id,
        label: answer.name,
        labelClassName: styles.choice,
        control: {
          type: isSingle ? ListControlType.RADIO : ListControlType.CHECKBOX,
          // Two questions may have the same text: only the id tells them apart.
          props: { name: id, value: answer.name, checked: chosen.includes(answer.id) },
        },
      }))}
      onChange={selected => {
        const ids = selected.map(answer => answer.id)
        setResponse(id, isSingle ? (ids[0] ?? '') : ids)
      }}
    />
  )
}

/** A question with the field for its answer. */
export const SurveyQuestion = (props: SurveyQuestionProps) => {
  const { questionText, required, helpText, type, error } = props
  // That of the question may have blanks, which would part it into several ones.
  const ownId = useId()
  const ids = { titleId: `${ownId}-question`, errorId: `${ownId}-error` }
  const title = {
    id: ids.titleId,
    tag: TitleTag.H3,
    size: TitleSize.BODYSBOLD,
    children: required ? `${questionText} *` : questionText,
  }
  const isChoice = type === SINGLE_CHOICE || type === MULTIPLE_CHOICES
  return (
    <Card className="mb-M" title={isChoice ? title : undefined}>
      <Field {...props} {...ids} />
      {helpText && <p className={`bodySDefault ${styles.help}`}>{helpText}</p>}
      <FieldMessage id={ids.errorId} hasError text={error} />
    </Card>
  )
}
