// In a document that is not shown nothing loads or runs, and a text area takes tags as text.
const field = document.implementation.createHTMLDocument().createElement('textarea')

/** Turns "Fish &amp; chips" into "Fish & chips". */
export const decodeEntities = (text: string) => {
  if (!text.includes('&')) return text
  field.innerHTML = text
  return field.value
}
