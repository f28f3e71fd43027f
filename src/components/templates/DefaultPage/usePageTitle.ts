import { useEffect, useRef } from 'react'
import { getBrandName } from '@/helpers/brand/getBrandName'

/**
 * What the page shows comes before its kind, which the title bar names. The index page has a hidden
 * heading of its own.
 */
const findHeadings = () =>
  ['main header :is(h1, h2)', 'h1:not(#fallback *)']
    .map(selector => document.querySelector<HTMLElement>(selector))
    .filter(heading => heading?.textContent)

/** Names the page in the window and, by way of the focus, to those who listen to it. */
export const usePageTitle = () => {
  const isNamed = useRef(false)
  // What names the page may come with its data.
  useEffect(() => {
    const headings = findHeadings()
    const names = new Set(headings.map(heading => heading?.textContent))
    const title = [...names, getBrandName()].filter(Boolean).join(' – ')
    if (names.size === 0 || (title === document.title && isNamed.current)) return
    isNamed.current = true
    document.title = title
    if (document.activeElement !== document.body) return
    headings[0]?.setAttribute('tabindex', '-1')
    headings[0]?.focus({ preventScroll: true })
  })
}
