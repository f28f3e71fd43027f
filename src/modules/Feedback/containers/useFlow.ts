/*
 * Keeps the lists that have come and the steps that failed, and lets `getFlow` name the step whose
 * list is missing. The effect loads that step, and storing its list lets the flow go on to the
 * next, which may start another load.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { useDispatch, useStore } from 'react-redux'
import { useNetworkReturn } from '@/helpers/fetch/useNetworkReturn'
import { getNameOrder } from '@/helpers/languages/getNameOrder'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import type { Site } from '@/modules/Core/types/Site'
import { formatResponse } from '../helpers/formatResponse'
import { type FlowChoices, getFlow } from '../helpers/getFlow'
import { getAreaTypes, getFeedbackTypes, getServiceTypes, getSubjectTypes } from '../slice'
import type { DynamicFlowStep, FlowOption, FlowStepId } from '../types/DynamicFlow'
import type { FeedbackOption } from '../types/FeedbackLists'

/**
 * What the sentence asks now. Each list is fetched when its turn has come, once; until then, the one
 * of the last visit stands there. One that could not be had is left out until `onRetry`, or the
 * return of the network.
 */
export const useFlow = (steps: DynamicFlowStep[], chosen: FlowChoices, sites: Site[]) => {
  const dispatch = useDispatch<AppDispatch>()
  const { getState } = useStore<RootState>()
  const [lists, setLists] = useState<Partial<Record<FlowStepId, FlowOption[]>>>({})
  const [failed, setFailed] = useState<FlowStepId[]>([])
  const flow = getFlow(steps, lists, chosen)
  const { missing } = flow

  const load = useEffectEvent(async ({ id, getOptions }: DynamicFlowStep) => {
    const compare = getNameOrder()
    const getSites = () => sites.toSorted((one, other) => compare(one.name, other.name))
    const show = (entries: FeedbackOption[]) =>
      setLists(known => ({ ...known, [id]: formatResponse(entries) }))
    // Answers from the store in the form of the back end, where the list of services is called
    // `serviceRequestTypes`, so that `getOptions` can read both in the same way.
    const getKept = async () => {
      const { Feedback } = getState()
      const serviceRequestTypes = Feedback?.serviceTypes
      return { ok: true, responseData: { ...Feedback, serviceRequestTypes } }
    }
    const kept = await getOptions?.({
      getFeedbackTypes: getKept,
      getServiceTypes: getKept,
      getAreaTypes: getKept,
      getSubjectTypes: getKept,
      getSites,
    })
    // An empty list is not shown yet: the step would be skipped before the back end has answered.
    if (kept?.length) show(kept)
    const entries = await getOptions?.({
      getFeedbackTypes: () => dispatch(getFeedbackTypes()),
      getServiceTypes: () => dispatch(getServiceTypes()),
      getAreaTypes: () => dispatch(getAreaTypes()),
      getSubjectTypes: () => dispatch(getSubjectTypes()),
      getSites,
    })
    // An empty array is an answer too and ends here; only undefined means that the call gave
    // nothing.
    if (entries) return show(entries)
    // The kept list stays in use, and the step does not count as failed.
    if (kept?.length) return
    setFailed(known => [...known, id])
    // With an empty list, the step is no longer missing, and the sentence goes on without it.
    show([])
  })
  useEffect(() => {
    if (missing) load(missing)
  }, [missing])

  const onRetry = () => {
    // Undefined makes these lists missing again, so the effect loads them as their turns come; the
    // others stay.
    setLists(known => ({ ...known, ...Object.fromEntries(failed.map(id => [id, undefined])) }))
    setFailed([])
  }
  const hasFailed = failed.length > 0
  useNetworkReturn(hasFailed, onRetry)
  return { flow, onRetry: hasFailed ? onRetry : undefined }
}
