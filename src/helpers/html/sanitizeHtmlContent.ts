import createPurifier from 'dompurify'
import { getOwn } from '@/helpers/records/getOwn'

const tags =
  'a abbr address article aside b bdi bdo blockquote br caption cite code col colgroup dd del dfn ' +
  'div dl dt em figcaption figure footer h1 h2 h3 h4 h5 h6 header hr i img kbd li main mark nav ol ' +
  'p pre q rp rt ruby s samp section small span strong sub sup table tbody td tfoot th thead time ' +
  'tr u ul var wbr'

const styles: Record<string, RegExp> = {
  'list-style-type': /./,
  color: /^(#(0x)?[\da-f]+|rgb\(\s*\d{1,3}\s*(,\s*\d{1,3}\s*){2}\))$/i,
  'text-align': /^(left|right|center)$/,
  'font-size': /^\d+(px|em|%)$/,
}

const filterStyles = (text: string) =>
  text
    .split(';')
    .filter(declaration => {
      const [name = '', value = ''] = declaration.split(':').map(part => part.trim())
      return getOwn(styles, name)?.test(value)
    })
    .join(';')

/** The attributes that only one element may have. */
const owners: Record<string, string> = { href: 'A', src: 'IMG', alt: 'IMG' }

const purifier = createPurifier(window)
purifier.addHook('uponSanitizeAttribute', ({ tagName }, attribute) => {
  const { attrName, attrValue } = attribute
  if (attrName === 'style') attribute.attrValue = filterStyles(attrValue)
  if ((getOwn(owners, attrName) ?? tagName) !== tagName) attribute.keepAttr = false
})

/** Keeps of HTML from outside what a text needs: no scripts, no forms, no layout of its own. */
export const sanitizeHtmlContent = (html: string) =>
  purifier.sanitize(html, {
    ALLOWED_TAGS: tags.split(' '),
    ALLOWED_ATTR: ['src', 'alt', 'href', 'style', 'title'],
    ALLOW_ARIA_ATTR: false,
    ALLOW_DATA_ATTR: false,
    // A relative address, or one that the app would open.
    ALLOWED_URI_REGEXP: /^(https?:|mailto:|tel:|sms:|(?![a-z+.-]+:))/i,
  })
