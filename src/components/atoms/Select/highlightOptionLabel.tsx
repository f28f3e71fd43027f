import type { SelectOption } from './SelectOption'

const escapePattern = (text: string) =>
  text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&').replace(/[iıİ]/gi, '[iıİ]')

/** Shows an option with the typed text in bold. */
export const highlightOptionLabel = (
  { label }: SelectOption,
  { inputValue }: { inputValue: string },
) => {
  if (!inputValue) return <span>{label}</span>
  // A pattern in parentheses keeps its matches, which then have the odd places.
  const pieces = label.split(new RegExp(`(${escapePattern(inputValue)})`, 'gi'))
  return (
    <span>{pieces.map((piece, index) => (index % 2 ? <b key={index}>{piece}</b> : piece))}</span>
  )
}
