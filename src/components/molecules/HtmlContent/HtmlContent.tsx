import { type MouseEvent, memo } from 'react'
import { sanitizeHtmlContent } from '@/helpers/html/sanitizeHtmlContent'
import { openExternalUrl } from '@/helpers/links/openExternalUrl'
import richContent from './RichContent.module.css'

interface HtmlContentProps {
  children: string
}

/** Whoever reads a legal text keeps the page: its links open beside the app. */
const openBeside = (event: MouseEvent<HTMLElement>) => {
  const link = event.target instanceof Element ? event.target.closest('a') : null
  if (!link?.href) return
  event.preventDefault()
  openExternalUrl(link.href)
}

/** Shows HTML of the back end, cleaned. */
export const HtmlContent = memo(({ children }: HtmlContentProps) => (
  // biome-ignore lint/a11y/useKeyWithClickEvents: a key on a link within is a click as well.
  // biome-ignore lint/a11y/noStaticElementInteractions: the links are what one interacts with.
  <div
    className={richContent.richContent}
    onClick={openBeside}
    // biome-ignore lint/security/noDangerouslySetInnerHtml: nothing that could run is left in it.
    dangerouslySetInnerHTML={{ __html: sanitizeHtmlContent(children) }}
  />
))
