import clsx from 'clsx'
import type { MouseEventHandler, ReactNode } from 'react'
import { Link } from '@/components/atoms/Link/Link'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import { isContactLink } from '@/helpers/links/isContactLink'
import { isExternalLink } from '@/helpers/links/isExternalLink'
import styles from './CardTileAction.module.css'

export interface HighlightedAction {
  /** Shown instead of a picture with a text. */
  element?: ReactNode
  iconPath?: string
  iconAlt?: string
  text?: string
  action?: MouseEventHandler
  linkPath?: string
  /** An address beyond the app. One that could run a script is left out. */
  externalLink?: string
}

const ActionImage = withModuleLang()(
  ({ iconPath, iconAlt, text, label }: HighlightedAction & LangProps) => (
    <img src={iconPath} alt={iconAlt ?? (text ? '' : label('go'))} />
  ),
)

interface CardTileActionProps extends HighlightedAction {
  /** Of what the action is for: each tile of a list has the same ones. */
  titleId: string
}

export const CardTileAction = ({
  titleId,
  action,
  linkPath,
  externalLink = '',
  ...shown
}: CardTileActionProps) => {
  const { element, iconPath, text } = shown
  if (!element && !iconPath && !text) return null

  const content = element ?? (
    <>
      {iconPath && <ActionImage {...shown} />}
      {text}
    </>
  )
  const className = clsx('icon_current', styles.action)
  const isOpenable = isExternalLink({ to: externalLink }) || isContactLink(externalLink)
  const to = isOpenable ? externalLink : linkPath
  if (to) {
    return (
      <Link to={to} aria-describedby={titleId} className={className} onClick={action}>
        {content}
      </Link>
    )
  }
  if (!action) return content
  return (
    <button type="button" aria-describedby={titleId} className={className} onClick={action}>
      {content}
    </button>
  )
}
