// An element without a page of its own loads and runs nothing, and a text area takes all as text.
const field = document.implementation.createHTMLDocument().createElement('textarea')

/** "Fish &amp; chips" as it is meant. */
export const decodeEntities = (text: string) => {
  if (!text.includes('&')) return text
  field.innerHTML = text
  return field.value
}
