import type { ReactNode } from 'react'
import type { Label } from '@/helpers/languages/types'
import styles from './markYou.module.css'

/** Lets the mark of the current user stand back behind the name that it follows. */
export const markYou = (
  person: string,
  label: Label<'Ref: you pronoun'>,
  renderName: (name: string) => ReactNode = name => name,
) => {
  const mark = label('Ref: you pronoun')
  if (!person.endsWith(mark)) return renderName(person)
  return (
    <>
      {renderName(person.slice(0, -mark.length))}
      <span className={styles.you}>{mark}</span>
    </>
  )
}
