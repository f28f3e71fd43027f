import createPurifier from 'dompurify'

/** What has no way out of the drawing: colours, moves, and references to its own parts. */
const harmlessCalls =
  /\b(rgba?|hsla?|matrix|translate|rotate|scale|skew[XY])\(|\burl\(\s*["']?(?=#)/gi
const reachesOut = (value: string) => /[(\\]/.test(value.replaceAll(harmlessCalls, ''))

const ownParts = /^(#|data:image\/(png|jpeg|gif|webp);)/

/** Drawing programs write the paint as styles; any other one could leave the drawing's place. */
const paint =
  /^\s*(fill|stroke|stop|flood|color|opacity|clip|mask|filter|display|visibility|font|text-anchor)[\w-]*\s*:/i

const purifier = createPurifier(window)
purifier.addHook('uponSanitizeAttribute', (_, attribute) => {
  const { attrName, attrValue } = attribute
  if (attrName === 'style') {
    attribute.attrValue = attrValue
      .split(';')
      .filter(declaration => paint.test(declaration))
      .join(';')
  }
  const isAddress = /(^|:)href$/.test(attrName)
  if (isAddress ? !ownParts.test(attrValue) : reachesOut(attrValue)) attribute.keepAttr = false
})

/**
 * Cleans a drawing that becomes part of the page: it runs nothing, loads nothing, and takes no
 * styles from the page nor gives it any.
 */
export const sanitizeSvg = (svg: string) =>
  purifier.sanitize(svg, {
    USE_PROFILES: { svg: true, svgFilters: true },
    FORBID_TAGS: ['style', 'a'],
    FORBID_ATTR: ['class'],
  })
