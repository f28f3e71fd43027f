import { useCallback } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { getOwn } from '@/helpers/records/getOwn'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { getLegalDocuments } from '../../actions/getLegalDocuments'
import { getOneLegalDocument } from '../../actions/getOneLegalDocument'
import { useMissing } from '../../helpers/useMissing'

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
  const list = useMissing(isUnknown, fetchList)
  const content = useMissing(id !== '' && text === undefined, fetchText)
  return {
    text,
    hasFailed: list.hasFailed || content.hasFailed || content.isAbsent,
    /** There is no such document. */
    isAbsent: list.isAbsent,
    onRetry: () => {
      list.onRetry()
      content.onRetry()
    },
  }
}
