/*
 * Appends a section to a column before `Container` sees it, so an actions bar in the same column
 * comes after it. When the width passes the limit the section changes its parent, and what it
 * holds in state is lost.
 */
import type { ReactNode } from 'react'
import { addToColumns, mainColumn, sideColumns } from './addToColumns'
import { Container, type ContainerProps } from './Container'
import { useSideBySide } from './useSideBySide'

interface Props extends ContainerProps {
  /** Ends the side column, on narrow screens the main one. */
  sideBottomSection: ReactNode
}

export const ContainerWithSideBottomSection = ({
  sideBottomSection,
  children,
  ...props
}: Props) => {
  const isWide = useSideBySide()
  return (
    <Container {...props}>
      {addToColumns(children, isWide ? sideColumns : mainColumn, sideBottomSection)}
    </Container>
  )
}
