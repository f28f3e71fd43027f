/*
 * Builds the pages of a new request from a configuration that names the steps, their order and the
 * paths for place and description. The draft comes from the caller's request, and useSubmission
 * tells whether it is being sent or got no answer; each step checks these before it shows its
 * page. A step that lacks something leads back to an earlier one, and a finished or unanswered
 * submission replaces the pages below the tunnel's path with its outcome. The move itself happens
 * in effects, through small components that render nothing.
 */
import { type ReactNode, useEffect, useState } from 'react'
import { useSelector } from 'react-redux'
import type { AttachedFile } from '@/components/molecules/Attachments/AttachedFile'
import { areFilesRead } from '@/components/molecules/Attachments/areFilesRead'
import { Tunnel } from '@/components/organisms/Tunnel/Tunnel'
import type { GoToNext, TunnelStep } from '@/components/organisms/Tunnel/TunnelStep'
import { Loadable } from '@/components/templates/Loadable/Loadable'
import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import { useFetch } from '@/helpers/fetch/useFetch'
import type { LangProps } from '@/helpers/languages/types'
import type { SetupOptions } from '@/helpers/modules/withSetupOptions'
import { appHistory } from '@/helpers/navigation/appHistory'
import { homePath } from '@/helpers/navigation/homePath'
import type { RootState } from '@/helpers/store/types'
import { getServiceRequestSites } from '../actions/getServiceRequestSites'
import { ManualDescribe } from '../components/ManualDescribe/ManualDescribe'
import { Success } from '../components/Success/Success'
import { SERVICE_REQUEST_STEPS, type TunnelConfiguration } from '../config/tunnelConfiguration'
import { withLang } from '../context/withLang'
import { getPlaceName } from '../helpers/getPlaceName'
import type { ServiceRequestDraft } from '../types/ServiceRequestDraft'
import { ConfirmContainer } from './ConfirmContainer'
import { DescribeContainer } from './DescribeContainer'
import { FailedContainer } from './FailedContainer'
import { useCategories } from './useCategories'
import type { useNewRequest } from './useNewRequest'
import { useSubmission } from './useSubmission'

interface ManualDescribeContainerProps {
  draft: ServiceRequestDraft
  onChange: (changes: Partial<ServiceRequestDraft>) => void
  onNext: () => void
}

/**
 * The form appears once Loadable has the sites. The categories depend on the site in the draft, so
 * they are looked up anew when it changes.
 */
const ManualDescribeContainer = (props: ManualDescribeContainerProps) => {
  const data = useSelector(({ ServiceRequest }: RootState) => ServiceRequest?.sites)
  const sites = useFetch(getServiceRequestSites, {})
  const categories = useCategories(props.draft.site)
  return (
    <Loadable data={data} {...sites}>
      {known => <ManualDescribe {...props} sites={known} categories={categories} />}
    </Loadable>
  )
}

interface RequestTunnelProps {
  /** All pages lie below it. */
  path: string
  configuration: TunnelConfiguration
  request: ReturnType<typeof useNewRequest>
  setupOptions: SetupOptions
  /** Shows the choice of a place. */
  renderLocate?: (goToNext: GoToNext) => ReactNode
}

/** While the app is developed, React runs each effect twice: only one of them moves. */
const moveOnce = (move: () => void) => {
  // The delay gives React time to clean up the first effect before its timer fires. A move made
  // directly in the effect could not be taken back and would happen twice.
  const timer = setTimeout(move)
  return () => clearTimeout(timer)
}

/** For a step that has nothing to show yet, or no longer. */
const StepBack = ({ path }: { path: string }) => {
  useEffect(() => moveOnce(() => appHistory.returnTo(path)), [path])
  return null
}

interface WhileDraftProps {
  isDraft: boolean
  pathToSuccess: string
  pathToDescribe: string
  children: ReactNode
}

/** What is no longer a draft has arrived, unless there was none: its user may have left since. */
const WhileDraft = ({ isDraft, pathToSuccess, pathToDescribe, children }: WhileDraftProps) => {
  // useState keeps the value of the first render only. A draft that is emptied while this page is
  // open gives wasDraft true and isDraft false, which leads to success; a page opened without a
  // draft has false for both and leads to the description.
  const [wasDraft] = useState(isDraft)
  return isDraft ? children : <StepBack path={wasDraft ? pathToSuccess : pathToDescribe} />
}

/** Takes the place of all steps: "back" would lead from each of them to the same page again. */
const Outcome = ({ of, path }: { of: string; path: string }) => {
  useEffect(() => moveOnce(() => appHistory.replaceBelow(of, path)), [of, path])
  return null
}

const { LOCATE, MANUAL_DESCRIBE, DESCRIBE, CONFIRM, SUCCESS, FAILED } = SERVICE_REQUEST_STEPS

/** The pages on which a request is written and sent. */
const View = ({
  path,
  configuration: { initialStep, steps, pathToLocate, pathToDescribe },
  request,
  setupOptions,
  renderLocate = () => null,
  label,
}: RequestTunnelProps & LangProps<'ServiceRequest'>) => {
  const { draft, change } = request
  // Holds the refused array itself, not a flag. The confirm step compares it with the draft's
  // attachments by identity, so the refusal ends as soon as the draft has another array.
  const [refusedFiles, setRefusedFiles] = useState<AttachedFile[]>()
  const hasPlace = getPlaceName(draft) !== ''
  // What the confirm step needs. A title of blanks counts as none, and a file that is still being
  // read holds the step back.
  const isWritten = hasPlace && draft.title.trim() !== '' && areFilesRead(draft.attachments)
  const isPlaceTyped = steps.includes(MANUAL_DESCRIBE)
  const pathToConfirm = `${path}/confirm`
  const pathToFailed = `${path}/failed`
  const pathToSuccess = `${path}/success`
  const submission = useSubmission(path, draft)
  const { isSending, isUnanswered } = submission

  /** Nobody changes what is on its way, or may have arrived. */
  const renderOpen = (render: () => ReactNode) => {
    // Sending is asked first: while a request is on its way, its user waits here and is not yet
    // led to the failed page.
    if (isSending) return <LoadingPage />
    return isUnanswered ? <Outcome of={path} path={pathToFailed} /> : render()
  }

  // All steps are described here, but only those named in `steps` reach the tunnel. The two
  // describing steps share one path, so a configuration can use only one of them sensibly.
  const allSteps: Record<SERVICE_REQUEST_STEPS, Omit<TunnelStep, 'id'>> = {
    [LOCATE]: {
      path: pathToLocate ?? '',
      title: label('Ref: Select a location'),
      getNextStepId: () => DESCRIBE,
      render: goToNext => renderOpen(() => renderLocate(goToNext)),
    },
    [DESCRIBE]: {
      path: pathToDescribe,
      title: label('Ref: Your request'),
      getNextStepId: () => CONFIRM,
      // Without a place there is nothing to describe, for example after a reload that lost the
      // draft. Its user goes back to the choice of a place, or home if this tunnel has none.
      render: goToNext =>
        renderOpen(() =>
          hasPlace ? (
            <DescribeContainer
              setupOptions={setupOptions}
              draft={draft}
              onChange={change}
              onNext={goToNext}
            />
          ) : (
            <StepBack path={pathToLocate ?? homePath} />
          ),
        ),
    },
    [MANUAL_DESCRIBE]: {
      path: pathToDescribe,
      title: label('Ref: Your request'),
      getNextStepId: () => CONFIRM,
      render: goToNext =>
        renderOpen(() => (
          <ManualDescribeContainer draft={draft} onChange={change} onNext={goToNext} />
        )),
    },
    [CONFIRM]: {
      path: pathToConfirm,
      title: label('Ref: Summary'),
      getNextStepId: isDone => (isDone ? SUCCESS : FAILED),
      // Unlike the other steps, this one keeps its page while the request is being sent, because
      // isSending is not asked as long as the draft is complete. Once the draft is incomplete or
      // unanswered, renderOpen decides: wait, go to the failed page, or step back to the
      // description.
      render: goToNext =>
        isWritten && !isUnanswered ? (
          <ConfirmContainer
            setupOptions={setupOptions}
            path={path}
            request={request}
            pathToLocate={isPlaceTyped ? pathToDescribe : pathToLocate}
            pathToDescribe={pathToDescribe}
            // The form that asks for the place doesn't ask for people.
            pathToPeople={isPlaceTyped ? undefined : pathToDescribe}
            goToNext={goToNext}
            areFilesTooLarge={refusedFiles === draft.attachments}
            onFilesTooLarge={setRefusedFiles}
          />
        ) : (
          renderOpen(() => <StepBack path={pathToDescribe} />)
        ),
    },
    [SUCCESS]: {
      path: pathToSuccess,
      render: () => (
        <>
          <Outcome of={path} path={pathToSuccess} />
          <Success />
        </>
      ),
    },
    [FAILED]: {
      path: pathToFailed,
      // An empty title is the sign that there is no draft. It is compared untrimmed, so a title of
      // blanks still counts as a draft here.
      render: () => (
        <WhileDraft
          isDraft={draft.title !== ''}
          pathToSuccess={pathToSuccess}
          pathToDescribe={pathToDescribe}
        >
          <FailedContainer path={path} submission={submission} retryPath={pathToConfirm} />
        </WhileDraft>
      ),
    },
  }

  return (
    <Tunnel
      steps={steps.map(id => ({ id, ...allSteps[id] }))}
      startStepId={initialStep}
      exitToPath={homePath}
    />
  )
}

export const RequestTunnel = withLang()(View)
