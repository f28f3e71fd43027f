import { useSelector } from 'react-redux'
import { useFetch } from '@/helpers/fetch/useFetch'
import { getOwn } from '@/helpers/records/getOwn'
import type { RootState } from '@/helpers/store/types'
import { getAll } from '../actions/getAll'

/** Those of the user's site: the known ones at once, and then those of today. */
export const useContacts = () => {
  const siteId = useSelector(({ Core }: RootState) => Core.context.site?.id ?? '')
  const contacts = useSelector(({ Contacts }: RootState) =>
    getOwn(Contacts?.contacts ?? {}, siteId),
  )
  const { isAnswered, ...fetching } = useFetch(getAll, { siteId }, siteId !== '')
  // That there are none, only the answer can say.
  return { data: contacts?.length || isAnswered ? contacts : undefined, ...fetching }
}
