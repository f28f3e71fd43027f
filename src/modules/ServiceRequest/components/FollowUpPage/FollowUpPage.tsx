/*
 * Lays out a follow-up form: a title, the caller's content beside an illustration, and one submit
 * button in an actions bar. Content and button sit inside Loadable, whose render function hands
 * the loaded request on to children. The page keeps no state of its own; what the form holds and
 * whether it may be sent stay with the caller.
 */
import type { ReactNode } from 'react'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { MessageIllustration } from '@/components/atoms/Illustrations/MessageIllustration'
import { ActionsBar } from '@/components/organisms/ActionsBar/ActionsBar'
import { Column } from '@/components/templates/Container/Column'
import { Container } from '@/components/templates/Container/Container'
import { type Fetched, Loadable } from '@/components/templates/Loadable/Loadable'
import { TitledPage } from '@/components/templates/TitledPage/TitledPage'
import { capitalize } from '@/helpers/languages/capitalize'
import type { Label } from '@/helpers/languages/types'
import type { ServiceRequestItem } from '../../types/ServiceRequestItem'

interface FollowUpPageProps {
  serviceRequest: Fetched<ServiceRequestItem>
  /** All is there that has to be. Otherwise the button steps back, but can be pressed. */
  isReady: boolean
  /**
   * Drives only the button's loading state here. RequestFeedback checks its own sending flag again
   * before it sends.
   */
  isBusy: boolean
  /**
   * Goes to the button whatever isReady says, so the handler itself has to turn down an unfinished
   * form, as submit in RequestFeedback does.
   */
  onSubmit: () => void
  children: (serviceRequest: ServiceRequestItem) => ReactNode
  label: Label<'Ref: Page title' | 'submit'>
}

/** A page on which somebody writes about their request. */
export const FollowUpPage = ({
  serviceRequest,
  isReady,
  isBusy,
  onSubmit,
  children,
  label,
}: FollowUpPageProps) => (
  <TitledPage title={label('Ref: Page title')} withNavBar={false}>
    <Loadable {...serviceRequest}>
      {request => (
        <Container>
          <Column.Main>{children(request)}</Column.Main>
          <Column.Complementary>
            <MessageIllustration />
          </Column.Complementary>
          <ActionsBar inMainColumn>
            <Button
              look={isReady ? ButtonLook.PRIMARY : ButtonLook.INACTIVE}
              loading={isBusy}
              onClick={onSubmit}
            >
              {label('submit', capitalize)}
            </Button>
          </ActionsBar>
        </Container>
      )}
    </Loadable>
  </TitledPage>
)
