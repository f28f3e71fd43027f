import type { ApiResponse } from './types'

/** Reads an answer as one text, which can be compared and kept at no cost, however long it is. */
export const readText = async (response: ApiResponse) =>
  response instanceof Response ? response.text() : JSON.stringify(await response.json())
