/** Why a code led to no site. The values are keys of texts. */
export const CodeErrors = {
  UNAUTHORIZED: 'Ref: Unauthorized error',
  NOT_FOUND: 'Ref: Not found',
  GENERIC_ERROR: 'Ref: Generic error',
  NO_NETWORK: 'No internet connection',
} as const

export type CodeErrors = (typeof CodeErrors)[keyof typeof CodeErrors]
