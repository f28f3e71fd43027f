import { fallback, string } from 'valibot'

/** A text that may be missing: then it is empty. */
export const text = fallback(string(), '')
