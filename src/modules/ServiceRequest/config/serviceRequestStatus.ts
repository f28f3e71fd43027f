/** The stages of the timeline, each with the status that the back end has for it. */
export const serviceRequestStatus = {
  sent: 'Sent',
  received: 'Received',
  inProgress: 'In Progress',
  completed: 'Completed',
} as const
