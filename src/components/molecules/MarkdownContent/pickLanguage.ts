/** "en-US]text[/lang:en-US]rest": what follows the mark that opens a block. */
const block = /^(?<code>[^\]]*)\](?<content>.*?)\[\/lang:.*?\](?<rest>.*)$/s

const toParts = (segment: string) => {
  const { code = '', content = segment, rest = '' } = block.exec(segment)?.groups ?? {}
  return [
    { code, content },
    { code: '', content: rest },
  ]
}

/**
 * Of the blocks that an author marked for a language ("[lang:fr-FR]Bonjour[/lang:fr-FR]") keeps those
 * of the reader's language or, when there is none, those of the language that comes first.
 */
export const pickLanguage = (text: string, language: string) => {
  if (!text.includes('[lang:')) return text
  const parts = text.split('[lang:').flatMap(toParts)
  const codes = parts.map(({ code }) => code).filter(Boolean)
  const shown = codes.includes(language) ? language : codes[0]
  return parts
    .filter(({ code }) => !code || code === shown)
    .map(({ content }) => content)
    .join('')
}
