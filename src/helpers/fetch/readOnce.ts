import { type GenericSchema, type InferOutput, safeParse } from 'valibot'
import type { ApiResponse } from './types'

/**
 * Reads what a description says, unless it comes again as it was. For answers that pages ask for
 * again and again: to check thousands of dishes would hold up a phone for half a second each time.
 */
export const readOnce = <Schema extends GenericSchema>(description: Schema) => {
  let last: { text: string; answer: InferOutput<Schema> } | undefined
  return async (response: ApiResponse): Promise<InferOutput<Schema> | undefined> => {
    const text =
      response instanceof Response ? await response.text() : JSON.stringify(await response.json())
    if (last?.text === text) return last.answer
    const { success, output } = safeParse(description, JSON.parse(text))
    last = success ? { text, answer: output } : undefined
    return last?.answer
  }
}
