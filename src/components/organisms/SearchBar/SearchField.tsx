/*
 * Wraps the search input in a form and sorts what the user does into the two ways of
 * useDelayedText. Text that is typed waits for the pause, while submitting or emptying the field
 * reports at once.
 */
import type { FormEvent, RefObject } from 'react'
import { SearchIcon } from '@/components/atoms/Icons/SearchIcon'
import { IconPosition } from '@/components/atoms/Input/IconPosition'
import { Input } from '@/components/atoms/Input/Input'
import { InputType } from '@/components/atoms/Input/InputType'
import styles from './SearchBar.module.css'
import type { useDelayedText } from './useDelayedText'

interface SearchFieldProps extends ReturnType<typeof useDelayedText> {
  placeholder: string
  inputRef: RefObject<HTMLInputElement | null>
}

export const SearchField = ({ text, type, report, placeholder, inputRef }: SearchFieldProps) => {
  const submit = (event: FormEvent) => {
    // Otherwise the browser would send the form itself and load the page anew.
    event.preventDefault()
    // Sends only text that is still waiting, so a second Enter without a change reports nothing.
    report()
    // A phone's keyboard would cover the results.
    inputRef.current?.blur()
  }

  return (
    <form className={styles.field} onSubmit={submit}>
      <Input
        inputRef={inputRef}
        inputType={InputType.SEARCH}
        inputMode="search"
        enterKeyHint="search"
        aria-label={placeholder}
        placeholder={placeholder}
        icons={[{ icon: SearchIcon, position: IconPosition.LEFT }]}
        value={text}
        onInputChange={value => (value ? type(value) : report(value))}
      />
    </form>
  )
}
