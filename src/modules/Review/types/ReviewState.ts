export type Answer = string | number

/** The review that is being written. */
export interface ReviewState {
  /** The address of its form. */
  path?: string
  /** Where its subject is, wherever its author goes meanwhile. */
  siteId?: string
  /** What has been answered so far, by the ids of the questions. */
  answers: Record<number, Answer>
  email: string
  isAnonymous: boolean
  /** The back end has missed something in it. */
  isIncomplete?: boolean
}
