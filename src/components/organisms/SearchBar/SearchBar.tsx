/*
 * Draws a search field with places above, below and beside it, and can fold the field behind a
 * button. Typed text waits in useDelayedText, which SearchField feeds, and reaches handleChange
 * after a pause, on submit or when the bar closes. Opening and closing switch a class on the row
 * and move the focus along.
 */
import clsx from 'clsx'
import { type ReactNode, useRef, useState } from 'react'
import { flushSync } from 'react-dom'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { ButtonSize } from '@/components/atoms/Button/ButtonSize'
import { Card } from '@/components/atoms/Card/Card'
import { SearchIcon } from '@/components/atoms/Icons/SearchIcon'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import styles from './SearchBar.module.css'
import { SearchField } from './SearchField'
import { useDelayedText } from './useDelayedText'

export interface SearchBarProps {
  searchString?: string
  /** Gets the text when the user pauses. */
  handleChange: (text: string) => void
  placeholder?: string
  above?: ReactNode
  below?: ReactNode
  /** Stands beside the field. */
  right?: ReactNode
  withCardWrapper?: boolean
  /** On phones, what stands beside the field leaves room for a search button alone. */
  collapsible?: boolean
  onOpenSearchBar?: () => void
}

const Bar = ({
  searchString = '',
  handleChange,
  above,
  below,
  right,
  withCardWrapper,
  collapsible,
  onOpenSearchBar,
  label,
  placeholder = label('Search'),
}: SearchBarProps & LangProps) => {
  // Shows the typed text until it is reported, and searchString from then on. A caller that does
  // not pass the reported text back sees the field return to the old one.
  const text = useDelayedText(searchString, handleChange)
  const [isOpen, setIsOpen] = useState(false)
  const field = useRef<HTMLInputElement>(null)
  const opener = useRef<HTMLButtonElement>(null)
  // With nothing beside the field there is no need to make room, so collapsible alone changes
  // nothing.
  const canFold = collapsible && right

  const fold = (isFolded: boolean) => {
    // The focus goes along at once: a phone shows its keyboard only for one that comes with the tap.
    flushSync(() => setIsOpen(!isFolded))
    // Both are rendered in either state, but a hidden element takes no focus, so the new class has
    // to be in the page first.
    const next = isFolded ? opener : field
    next.current?.focus()
  }
  const open = () => {
    fold(false)
    onOpenSearchBar?.()
  }
  // Folding also ends the search: 'soup' typed a moment ago is dropped unreported, and
  // handleChange gets '' without a pause.
  const close = () => {
    fold(true)
    text.report('')
  }

  const bar = (
    <search className={styles.search}>
      {above}
      <div className={clsx(styles.row, canFold && (isOpen ? styles.open : styles.folded))}>
        {canFold && (
          <Button
            ref={opener}
            size={ButtonSize.SMALL}
            look={ButtonLook.TERTIARY}
            affix={SearchIcon}
            aria-label={placeholder}
            className={styles.opener}
            onClick={open}
          />
        )}
        <SearchField {...text} placeholder={placeholder} inputRef={field} />
        {canFold && (
          <Button
            size={ButtonSize.SMALL}
            look={ButtonLook.SECONDARY}
            className={styles.closer}
            onClick={close}
          >
            {label('close')}
          </Button>
        )}
        {right && <div className={styles.side}>{right}</div>}
      </div>
      {below}
    </search>
  )
  return withCardWrapper ? <Card>{bar}</Card> : bar
}

export const SearchBar = withModuleLang()(Bar)
