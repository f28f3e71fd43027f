/*
 * Chooses how a link opens by its address: contact links stay plain anchors, paths go to the
 * router, and the rest opens outside the app.
 */
import { type ComponentProps, type MouseEvent, memo } from 'react'
import { Link as RouterLink } from 'wouter'
import { isContactLink } from '@/helpers/links/isContactLink'
import { isExternalLink } from '@/helpers/links/isExternalLink'
import { openExternalUrl } from '@/helpers/links/openExternalUrl'

export interface LinkProps extends Omit<ComponentProps<'a'>, 'href'> {
  /** A page of the app, an outside address, or a mail, phone or message link. */
  to: string
}

export const Link = memo(({ to, ...props }: LinkProps) => {
  if (isContactLink(to)) return <a href={to} {...props} />
  if (!isExternalLink({ to })) return <RouterLink to={to} {...props} />

  // The caller's handler runs first; then the browser's own navigation is cancelled, or the app's
  // page would be left as well.
  const open = (event: MouseEvent<HTMLAnchorElement>) => {
    props.onClick?.(event)
    event.preventDefault()
    openExternalUrl(to)
  }
  // `onClick` must follow the spread, or the caller's handler would replace `open`.
  return <a href={to} {...props} onClick={open} />
})
