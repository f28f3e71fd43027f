/*
 * Sends one acknowledgement for each pending document, all at the same time, and gives the joint
 * outcome twice: `agree` resolves to it for the caller, and `hasFailed` keeps it for rendering.
 */
import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { useRunning } from '@/helpers/fetch/useRunning'
import { type LegalDocType, legalDocTypeNamesToCodeMap } from '@/helpers/legal/legalDocType'
import type { AppDispatch } from '@/helpers/store/types'
import { acknowledgeLegalDoc } from '../api/acknowledgeLegalDoc'

export interface PendingDocument {
  documentId: string
  type: LegalDocType
}

/** Tells the back end that the user agrees; `agree` comes to true when it knows of all documents. */
export const useConsent = (documents: PendingDocument[]) => {
  const dispatch = useDispatch<AppDispatch>()
  const isSending = useRunning(acknowledgeLegalDoc).length > 0
  const [hasFailed, setHasFailed] = useState(false)

  const agree = async () => {
    setHasFailed(false)
    const answers = await Promise.all(
      documents.map(({ documentId, type }) =>
        dispatch(
          acknowledgeLegalDoc({ documentId, documentTypeCode: legalDocTypeNamesToCodeMap[type] }),
        ),
      ),
    )
    // One failure among two documents makes this false, and agreeing again then sends all of the
    // current `documents`, not just the one that failed. With an empty list nothing is sent and
    // the outcome is true.
    const ok = answers.every(answer => answer.ok)
    setHasFailed(!ok)
    return ok
  }

  return { agree, isSending, hasFailed }
}
