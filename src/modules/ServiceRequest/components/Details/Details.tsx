/*
 * Shows one request with its status, facts, conversation or timeline, and what the user can do
 * next. Loadable holds the page back until the request is there; its messages may follow later,
 * and Conversation then waits by itself. The configuration decides which sections exist, and the
 * width of the screen decides where the facts go. Nothing is fetched or stored here.
 */
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { ActionsBar } from '@/components/organisms/ActionsBar/ActionsBar'
import { Column } from '@/components/templates/Container/Column'
import { Container } from '@/components/templates/Container/Container'
import { useSideBySide } from '@/components/templates/Container/useSideBySide'
import { type Fetched, Loadable } from '@/components/templates/Loadable/Loadable'
import { TitledPage } from '@/components/templates/TitledPage/TitledPage'
import { decodeEntities } from '@/helpers/html/decodeEntities'
import type { LangProps } from '@/helpers/languages/types'
import type { CoreUser } from '@/modules/Core/types/CoreState'
import { getDetailsSectionsConfiguration } from '../../config/getDetailsSectionsConfiguration'
import { withLang } from '../../context/withLang'
import { getDisplayStatus } from '../../helpers/getDisplayStatus'
import type { AttachmentUpload } from '../../types/Attachment'
import type { ServiceRequestItem } from '../../types/ServiceRequestItem'
import { StatusBadge } from '../StatusBadge/StatusBadge'
import { Conversation } from './Conversation'
import { getFollowUp } from './getFollowUp'
import { Progress } from './Progress'
import { RequestFacts } from './RequestFacts'

interface DetailsProps {
  serviceRequest: Fetched<ServiceRequestItem>
  /** The files of a request that the back end doesn't list yet. */
  localImages?: AttachmentUpload[]
  /**
   * Handed down for the author of messages without a name, the phone number and the affected
   * person.
   */
  user: CoreUser
  isAffectedPersonShown: boolean
}

const View = ({
  serviceRequest,
  localImages,
  user,
  isAffectedPersonShown,
  ...lang
}: DetailsProps & LangProps<'ServiceRequest', 'Details'>) => {
  // The other language props stay together in lang, as the sections need languageCode for their
  // dates besides label.
  const { label } = lang
  const sections = getDetailsSectionsConfiguration()
  // Who comes back wants to see the answer: on a phone, what they wrote themselves comes after it.
  const isWide = useSideBySide()
  return (
    <TitledPage title={label('Ref: Page title')} withNavBar={false}>
      <Loadable {...serviceRequest}>
        {request => {
          // May come to nothing, in which case the header has the title alone.
          const status = getDisplayStatus(request)
          // Undefined when there is nothing to do at the moment; the bar at the bottom is then
          // left out altogether.
          const followUp = getFollowUp(request, label)
          // One answer brings the conversation and most facts: earlier, those below would be pushed away.
          const isSettled = !sections.conversation || request.messages || serviceRequest.hasFailed
          // Built once and placed in one of two spots. On a wide screen the facts stand in the
          // side column at once, where the conversation can't move them. On a narrow one they
          // follow the conversation and wait for isSettled: while messages are undefined and
          // nothing has failed they are held back, whereas an empty list of messages is an answer
          // and lets them appear. After a failure they come below the retry.
          const facts = (
            <RequestFacts
              {...lang}
              request={request}
              images={localImages ?? request.images}
              user={user}
              isAffectedPersonShown={isAffectedPersonShown}
            />
          )
          // Conversation gets the loading state of the request with the messages as its data.
          // Failure and retry are therefore those of the whole request: trying again from the
          // conversation runs the request's own onRetry. The facts use localImages first, and the
          // images of the request only when no local ones were passed.
          return (
            <Container>
              <Column.Side>
                <header>
                  <Title tag={TitleTag.H2} size={TitleSize.HEADLINES} className="mb-S">
                    {decodeEntities(request.displayTitle)}
                  </Title>
                  {status && (
                    <StatusBadge status={status} displayStatus={label(`status: ${status}`)} />
                  )}
                </header>
                {isWide && facts}
              </Column.Side>
              <Column.Main>
                {sections.conversation && (
                  <Conversation
                    {...lang}
                    messages={{ ...serviceRequest, data: request.messages }}
                    user={user}
                  />
                )}
                {sections.timeline && <Progress {...lang} request={request} />}
                {!isWide && isSettled && facts}
              </Column.Main>
              {followUp && <ActionsBar inMainColumn>{followUp}</ActionsBar>}
            </Container>
          )
        }}
      </Loadable>
    </TitledPage>
  )
}

export const Details = withLang(['Details'])(View)
