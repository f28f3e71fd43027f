import type { FieldTree } from '@/helpers/records/FieldTree'
import type { ApiResponse } from './types'

/** What the worker gets to make a shorter list of. */
export interface LongList {
  content: ArrayBuffer
  /** All that is left of each record. */
  fields: FieldTree
}

const shorten = (list: LongList) =>
  new Promise<string>((resolve, reject) => {
    const worker = new Worker(new URL('../../workers/shortenListWorker.ts', import.meta.url), {
      type: 'module',
    })
    const end = (settle: () => void) => {
      worker.terminate()
      settle()
    }
    worker.onmessage = ({ data }: MessageEvent<string>) => end(() => resolve(data))
    worker.onerror = () => end(() => reject(new Error('The list could not be read')))
    worker.postMessage(list, [list.content])
  })

/**
 * Reads a list of megabytes without holding up the page, which gets it as one text: so it can be
 * compared and kept at no cost.
 */
export const readLongList = (fields: FieldTree) => async (response: ApiResponse) =>
  response instanceof Response
    ? shorten({ content: await response.arrayBuffer(), fields })
    : JSON.stringify(await response.json())
