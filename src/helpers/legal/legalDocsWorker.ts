/** What the page tells the worker. */
export interface LegalDocsSchedule {
  /** When the documents were last fetched. */
  legalDocsLastCheck?: Date
  scheduledAt: Date
}

let worker: Worker | undefined

/** Sends an empty message as soon as the legal documents are more than a day old. */
export const getLegalDocsWorker = () => {
  worker ??= new Worker(new URL('../../workers/checkLegalDocs.ts', import.meta.url), {
    type: 'module',
  })
  return worker
}

export const scheduleLegalDocsCheck = (legalDocsLastCheck?: Date) => {
  const schedule: LegalDocsSchedule = { legalDocsLastCheck, scheduledAt: new Date() }
  getLegalDocsWorker().postMessage(schedule)
}

export const stopLegalDocsCheck = () => {
  worker?.terminate()
  worker = undefined
}
