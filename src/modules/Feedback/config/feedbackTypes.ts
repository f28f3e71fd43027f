/** The back end's codes. */
export const feedbackTypes = {
  'Compliment type': '224960000',
  'Feedback type': '224960002',
  'Complaint type': '224960001',
} as const

/**
 * The keys are also sent, as the `name` beside the code.
 */
export type FeedbackTypeName = keyof typeof feedbackTypes
