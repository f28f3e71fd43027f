import { type ReactNode, useId, useState } from 'react'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { ButtonSize } from '@/components/atoms/Button/ButtonSize'
import { Loader } from '@/components/atoms/Loader/Loader'
import { useSyncedState } from '@/components/hooks/useSyncedState'
import styles from './FillInTheBlanks.module.css'
import { getShownPieces } from './getShownPieces'

interface BlankOption {
  value: string
  label: ReactNode
}

interface FillInTheBlanksProps {
  /** "{0}" to "{9}" stand for the blanks. */
  sentence: string
  /** The choices for each blank. One that has none is filled elsewhere. */
  options: Partial<Record<number, BlankOption[]>>
  /** The chosen value of each blank, or a record with the text to show there. */
  selectedOptions?: Partial<Record<number, string | { value: ReactNode }>>
  /** The next choices are on their way. */
  isLoading?: boolean
  handleChange: (blank: number, value: string) => void
}

/** A sentence that people complete blank by blank; a tap on an answer asks for it again. */
export const FillInTheBlanks = ({
  sentence,
  options,
  selectedOptions = {},
  isLoading = false,
  handleChange,
}: FillInTheBlanksProps) => {
  const id = useId()
  const [answers, setAnswers] = useSyncedState(selectedOptions)
  const [chosen, setChosen] = useState<number>()

  const getAnswer = (blank: number) => {
    const answer = answers[blank]
    if (typeof answer === 'object') return answer.value
    return options[blank]?.find(({ value }) => value === answer)?.label
  }
  const getFirstOpen = (blank = 0): number => (getAnswer(blank) ? getFirstOpen(blank + 1) : blank)
  // An answer may have been taken back since the next one was asked for.
  const current = Math.min(chosen ?? Number.POSITIVE_INFINITY, getFirstOpen())

  const choose = (value: string) => {
    setAnswers({ ...answers, [current]: value })
    setChosen(current + 1)
    handleChange(current, value)
  }

  const renderBlank = (blank: number) => {
    const answer = getAnswer(blank)
    if (!answer) return <span className={styles.blank} />
    if (!options[blank]) return <strong>{answer}</strong>
    return (
      <Button
        look={ButtonLook.TERTIARY}
        size={ButtonSize.SMALL}
        inheritStyle={styles.answer}
        onClick={() => setChosen(blank)}
      >
        {answer}
      </Button>
    )
  }

  return (
    <>
      <div id={id} className={`subtitleS ${styles.sentence}`} aria-live="polite">
        {getShownPieces(sentence, current, answers).map((piece, index) => (
          <span key={index}>{typeof piece === 'number' ? renderBlank(piece) : piece}</span>
        ))}
      </div>
      {(options[current] || isLoading) && (
        // biome-ignore lint/a11y/useSemanticElements: a fieldset would want a legend of its own.
        <div key={current} role="group" aria-labelledby={id} className={styles.options}>
          {options[current]?.map(({ value, label }) => (
            <Button
              key={value}
              look={ButtonLook.SECONDARY}
              size={ButtonSize.SMALL}
              onClick={() => choose(value)}
            >
              {label}
            </Button>
          )) ?? <Loader />}
        </div>
      )}
    </>
  )
}
