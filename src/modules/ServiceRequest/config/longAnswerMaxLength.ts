/** Of the comment about a request that is done. */
export const longAnswerMaxLength = 1200
