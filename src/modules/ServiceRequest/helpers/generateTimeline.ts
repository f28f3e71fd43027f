import type { ServiceRequestItem } from '../types/ServiceRequestItem'
import { isMoment } from './formatMoment'

/** The stages of the timeline, each with the status that the back end has for it. */
const serviceRequestStatus = {
  sent: 'Sent',
  received: 'Received',
  inProgress: 'In Progress',
  completed: 'Completed',
} as const

const { sent, received, inProgress, completed } = serviceRequestStatus
const order: string[] = [sent, received, inProgress, completed]

/** How far a request has come. Only the latest step has a date: the back end tells no other. */
export const generateTimeline = ({
  currentStatus = '',
  createdOn,
  modifiedOn,
}: ServiceRequestItem) => {
  const reached = order.indexOf(currentStatus)
  const changedOn = isMoment(modifiedOn) ? modifiedOn : ''
  const steps = [
    { name: 'sent', date: createdOn },
    { name: 'received', date: createdOn },
    { name: 'inProgress', date: changedOn || createdOn },
    { name: 'completed', date: changedOn },
  ] as const
  return steps.map(({ name, date }, index) => ({
    name,
    date: index === reached ? date : '',
    isProcessed: index <= reached,
  }))
}
