import createPurifier from 'dompurify'

/** Cleans a drawing that becomes part of the page: its styles would reach the whole page. */
export const sanitizeSvg = (svg: string) =>
  createPurifier.sanitize(svg, {
    USE_PROFILES: { svg: true, svgFilters: true },
    FORBID_TAGS: ['style'],
  })
