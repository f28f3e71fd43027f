/** Names the fields whose check fails, in the order of the checks. */
export const checkRequiredFields = <Field extends string>(checks: Record<Field, () => boolean>) => {
  const missingInfo = (Object.keys(checks) as Field[]).filter(field => !checks[field]())
  return { isValid: missingInfo.length === 0, missingInfo }
}
