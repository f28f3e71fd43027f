import { isValidElement, type ReactNode } from 'react'

/** Bars and templates know by it what a page has put into them. */
export const getDisplayName = (child: ReactNode) =>
  isValidElement(child) ? (child.type as { displayName?: string }).displayName : undefined
