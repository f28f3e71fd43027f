import { fallback, number, pipe, string, transform, union } from 'valibot'

/** A text that may come as a number, such as that of a room. Missing, it is empty. */
export const textOrNumber = fallback(pipe(union([string(), number()]), transform(String)), '')
