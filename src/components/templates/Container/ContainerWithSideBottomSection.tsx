import type { ReactNode } from 'react'
import { useMediaQuery } from '@/components/hooks/useMediaQuery'
import { addToColumns, mainColumn, sideColumns } from './addToColumns'
import { Container, type ContainerProps } from './Container'

interface Props extends ContainerProps {
  /** Ends the side column, on narrow screens the main one. */
  sideBottomSection: ReactNode
}

export const ContainerWithSideBottomSection = ({
  sideBottomSection,
  children,
  ...props
}: Props) => {
  const isWide = useMediaQuery('(min-width: 1024px)')
  return (
    <Container {...props}>
      {addToColumns(children, isWide ? sideColumns : mainColumn, sideBottomSection)}
    </Container>
  )
}
