/** The contact for whom each slice was restored last; a logout empties the slices. */
export const restoredFor = new Map<string, string | undefined>()
