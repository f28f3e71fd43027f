/** For `label`: the text begins with a capital. */
export const capitalize = { textTransform: 'capitalize' } as const
