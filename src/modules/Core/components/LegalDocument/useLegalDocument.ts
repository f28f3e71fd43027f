/*
 * Reads a legal document's text from the store and fetches what is lacking: the list while the
 * caller can't tell which documents there are, the text once an id is known. The outcome of both
 * requests is merged into one result, and a retry goes to both.
 */
import { useCallback } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { useFetch } from '@/helpers/fetch/useFetch'
import { getOwn } from '@/helpers/records/getOwn'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { getLegalDocuments } from '../../actions/getLegalDocuments'
import { getOneLegalDocument } from '../../actions/getOneLegalDocument'

interface Wanted {
  id: string | undefined
  /** Which documents there are has to be read first. */
  isUnknown: boolean
}

export const useLegalDocument = ({ id = '', isUnknown }: Wanted) => {
  const dispatch = useDispatch<AppDispatch>()
  const text = useSelector(({ Core }: RootState) => getOwn(Core.legalDocs.detailed, id))
  const fetchList = useCallback(() => dispatch(getLegalDocuments()), [dispatch])
  const fetchText = useCallback(() => dispatch(getOneLegalDocument({ id })), [dispatch, id])
  const list = useFetch(fetchList, isUnknown)
  // Without an id there is nothing to ask for yet, and a text already in the store isn't requested
  // again.
  const content = useFetch(fetchText, id !== '' && text === undefined)
  return {
    text,
    hasFailed: list.hasFailed || content.hasFailed || content.isAnswered,
    /** There is no such document. */
    isAbsent: list.isAnswered,
    onRetry: () => {
      list.onRetry()
      content.onRetry()
    },
  }
}
