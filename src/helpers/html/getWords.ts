/** What stands within a line, and parts no words. */
const inline = /^(a|abbr|b|code|del|em|i|mark|s|small|span|strong|sub|sup|u)$/i

/** The words of a text with markup, on one line. Nothing in it loads or runs. */
export const getWords = (html: string) => {
  const { body } = new DOMParser().parseFromString(html, 'text/html')
  for (const element of body.querySelectorAll('*')) {
    if (/^(script|style)$/i.test(element.tagName)) element.remove()
    else if (!inline.test(element.tagName)) element.replaceWith(' ', ...element.childNodes, ' ')
  }
  return body.textContent.replaceAll(/\s+/g, ' ').trim()
}
