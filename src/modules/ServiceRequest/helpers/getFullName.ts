/**
 * Joins the names that are there; with neither, the result is empty.
 */
export const getFullName = ({ firstName, lastName }: { firstName?: string; lastName?: string }) =>
  [firstName, lastName].filter(Boolean).join(' ')
