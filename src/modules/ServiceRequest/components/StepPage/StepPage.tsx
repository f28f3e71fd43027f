/*
 * Gives the pages of a new request their common frame: a title without the navigation bar, the
 * content in the main column, the stepper at the side and the button in a bar of actions. The
 * stepper gets no props, so a page cannot tell it through this component which step it is.
 */
import type { ReactElement, ReactNode } from 'react'
import type { ButtonProps } from '@/components/atoms/Button/Button'
import { ActionsBar } from '@/components/organisms/ActionsBar/ActionsBar'
import { TunnelStepper } from '@/components/organisms/Tunnel/TunnelStepper'
import { Column } from '@/components/templates/Container/Column'
import { Container } from '@/components/templates/Container/Container'
import { TitledPage } from '@/components/templates/TitledPage/TitledPage'

interface StepPageProps {
  title: string
  /** Leads on. */
  button: ReactElement<ButtonProps>
  children: ReactNode
}

/** One of the pages on which a request is written. */
export const StepPage = ({ title, button, children }: StepPageProps) => (
  <TitledPage title={title} withNavBar={false}>
    <Container>
      <Column.Main>{children}</Column.Main>
      <Column.Side>
        <TunnelStepper />
      </Column.Side>
      <ActionsBar>{button}</ActionsBar>
    </Container>
  </TitledPage>
)
