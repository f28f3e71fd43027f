/** Whether a link leads to the web, and not to a page of the app. */
export const isExternalLink = ({ to }: { to?: unknown }) =>
  typeof to === 'string' && /^https?:\/\//i.test(to)
