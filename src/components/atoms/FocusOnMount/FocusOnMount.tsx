import { type ReactNode, useEffect, useRef } from 'react'

interface FocusOnMountProps {
  children: ReactNode
  inheritStyle?: string
}

/** Takes the focus when it appears, so that a screen reader reads what replaced the former content. */
export const FocusOnMount = ({ children, inheritStyle }: FocusOnMountProps) => {
  const block = useRef<HTMLDivElement>(null)
  useEffect(() => block.current?.focus(), [])

  return (
    <div ref={block} tabIndex={-1} className={inheritStyle}>
      {children}
    </div>
  )
}
