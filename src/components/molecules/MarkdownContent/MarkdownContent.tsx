import clsx from 'clsx'
import { memo } from 'react'
import richContent from '@/components/molecules/HtmlContent/RichContent.module.css'
import { onDemand } from '@/helpers/modules/onDemand'
import { useOnDemand } from '@/helpers/modules/useOnDemand'
import { pickLanguage } from './pickLanguage'

const markdown = onDemand(() => import('./Markdown'))

interface MarkdownContentProps {
  /** May have blocks for single languages: see `pickLanguage`. */
  children?: string | null
  language: string
}

/** Shows a text of the site's authors. A line break of theirs is one for the reader, too. */
export const MarkdownContent = memo(({ children, language }: MarkdownContentProps) => {
  const { value: Markdown, hasFailed } = useOnDemand(markdown)
  const text = pickLanguage(children ?? '', language)
  return (
    <div className={richContent.richContent}>
      {Markdown ? (
        <Markdown>{text.replaceAll(/\r\n?|\n/g, '  \n')}</Markdown>
      ) : (
        // Takes about the room that the text will need, so that what is below it stays where it is.
        <p className={clsx(richContent.plain, !hasFailed && richContent.awaited)}>{text}</p>
      )}
    </div>
  )
})
