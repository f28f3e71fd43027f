import { useSelector } from 'react-redux'
import { useFetch } from '@/helpers/fetch/useFetch'
import { getOwn } from '@/helpers/records/getOwn'
import type { RootState } from '@/helpers/store/types'
import { getLegalDocuments } from '../actions/getLegalDocuments'
import { getOneLegalDocument } from '../actions/getOneLegalDocument'
import { useLogout } from './useLogout'

interface Wanted {
  id: string | undefined
  /** Which documents there are has to be read first. */
  isUnknown: boolean
  /** No other page opens before the user has agreed to it. */
  isInTheWay: boolean
}

export const useLegalDocument = ({ id = '', isUnknown, isInTheWay }: Wanted) => {
  const { leave } = useLogout()
  const data = useSelector(({ Core }: RootState) => getOwn(Core.legalDocs.detailed, id))
  const list = useFetch(getLegalDocuments, {}, isUnknown)
  const content = useFetch(getOneLegalDocument, { id }, id !== '' && data === undefined)
  return {
    data,
    hasFailed: list.hasFailed || content.hasFailed || content.isAnswered,
    /** There is no such document. */
    isAbsent: list.isAnswered,
    onRetry: () => {
      list.onRetry()
      content.onRetry()
    },
    onLogout: isInTheWay ? leave : undefined,
  }
}
