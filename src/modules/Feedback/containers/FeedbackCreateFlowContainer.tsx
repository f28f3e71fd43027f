/*
 * Joins the kept draft to the sentence that is built from it. The choices in the draft decide
 * which blanks the flow shows; an answer goes through `choose` into the draft, and the changed
 * draft gives the next flow.
 */
import { SERVICE } from '@/helpers/modules/service'
import { withModuleContext } from '@/helpers/modules/withModuleContext'
import type { Site } from '@/modules/Core/types/Site'
import { CreateFlow } from '../components/CreateFlow/CreateFlow'
import { pagePaths } from '../config'
import { resultPaths } from '../config/resultPaths'
import { choose } from '../helpers/choose'
import type { DynamicFlowStep } from '../types/DynamicFlow'
import { useFeedbackForm } from './useFeedbackForm'
import { useFlow } from './useFlow'
import { useRequestPath } from './useRequestPath'

interface ContainerProps {
  steps: DynamicFlowStep[]
  sites?: Site[]
}

const Container = ({ steps, sites = [] }: ContainerProps) => {
  const { draft, isSending, change, send } = useFeedbackForm(pagePaths.Create, resultPaths)
  // What is sent are the choices of the flow, not those of the draft: one that is no longer
  // offered may stay in the draft but is not sent.
  const { choices: chosen = {}, feedbackDate, comment: description } = draft
  const { flow, onRetry } = useFlow(steps, chosen, sites)
  return (
    <CreateFlow
      flow={flow}
      onRetry={onRetry}
      onChoose={(id, value) => change({ choices: choose(steps, chosen, id, value) })}
      draft={draft}
      onChange={change}
      isSending={isSending}
      onSend={() => send({ ...flow.choices, feedbackDate, description })}
      requestPath={useRequestPath()}
    />
  )
}

export const FeedbackCreateFlowContainer = withModuleContext(SERVICE.SITE, 'withSites')(Container)
