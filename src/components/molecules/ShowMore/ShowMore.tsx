/*
 * Clamps a text by a style class and offers a switch only if something is hidden. An observer
 * measures the paragraph while it is collapsed; the result decides whether the button exists, and
 * the toggle decides whether the class applies.
 */
import clsx from 'clsx'
import { useEffect, useRef, useState } from 'react'
import { useToggle } from '@/components/hooks/useToggle'
import type { Label } from '@/helpers/languages/types'
import styles from './ShowMore.module.css'

interface ShowMoreProps {
  text: string
  size?: 'bodyMDefault' | 'bodySDefault'
  label: Label
}

/** Shows the first lines of a long text, and the rest on demand. */
export const ShowMore = ({ text, size = 'bodyMDefault', label }: ShowMoreProps) => {
  const block = useRef<HTMLParagraphElement>(null)
  const [isCut, setIsCut] = useState(false)
  const { state: isExpanded, toggle } = useToggle()

  useEffect(() => {
    const element = block.current
    // No measuring while expanded: nothing is hidden then, so `isCut` would turn false and take
    // the 'See less' button away.
    if (!element || isExpanded) return
    // Also fires once when observing starts, which gives the first measurement. A content height
    // of 120 in a box of 60 means the text is cut.
    const observer = new ResizeObserver(() => setIsCut(element.scrollHeight > element.clientHeight))
    observer.observe(element)
    return () => observer.disconnect()
  }, [isExpanded])

  return (
    <div>
      <p ref={block} className={clsx(size, styles.text, !isExpanded && styles.short)}>
        {text}
      </p>
      {isCut && (
        <button
          type="button"
          className={clsx('bodySDefault link', styles.switch)}
          aria-expanded={isExpanded}
          onClick={toggle}
        >
          {label(isExpanded ? 'See less' : 'See more')}
        </button>
      )}
    </div>
  )
}
