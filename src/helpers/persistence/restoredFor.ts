/** The contact for whom each slice was restored last; a reset empties the slices. */
export const restoredFor = new Map<string, string | undefined>()
