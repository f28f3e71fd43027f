import { Children, cloneElement, isValidElement, type ReactNode } from 'react'
import type { ButtonProps } from '@/components/atoms/Button/Button'
import { Bar } from './Bar'
import styles from './Bar.module.css'
import { getDisplayName } from './getDisplayName'
import { getLookByOrder } from './getLookByOrder'

export interface ActionsBarProps {
  /** The buttons get their looks by their order, unless one has its own. */
  children?: ReactNode
  /** Above the buttons, as wide as all of them. */
  topContent?: ReactNode
  className?: string
  /** Tells the container to show the bar in its main column on wide screens. */
  inMainColumn?: boolean
  /** Ends the content instead of staying in view. */
  isStatic?: boolean
}

const withLooks = (children: ReactNode) => {
  let count = 0
  return Children.map(children, child => {
    if (!isValidElement<ButtonProps>(child) || getDisplayName(child) !== 'Button') return child
    const look = getLookByOrder(count++)
    return cloneElement(child, { look: child.props.look ?? look, fullWidth: true })
  })
}

export const ActionsBar = ({
  children,
  topContent,
  className,
  isStatic = false,
}: ActionsBarProps) => (
  <Bar isDynamic={!isStatic} className={className}>
    {topContent && <div className="mb-S">{topContent}</div>}
    <div className={styles.buttons}>{withLooks(children)}</div>
  </Bar>
)
ActionsBar.displayName = 'ActionsBar'

const Static = (props: ActionsBarProps) => <ActionsBar {...props} isStatic />
Static.displayName = 'ActionsBar.Static'
ActionsBar.Static = Static
