import { useSelector } from 'react-redux'
import { useFetch } from '@/helpers/fetch/useFetch'
import type { RootState } from '@/helpers/store/types'
import { getFaq } from '../actions/getFaq'

/** The categories of the user's site, fetched where they are missing, or in any case. */
export const useCategories = ({ isFetchedAnew = false } = {}) => {
  const siteId = useSelector(({ Core }: RootState) => Core.context.site?.id ?? '')
  const faq = useSelector(({ Faq }: RootState) => Faq)
  const categories = faq?.siteId === siteId ? faq.categories : undefined
  // That there are none may have changed: only the answer can say so.
  const isUncertain = faq?.locks.getFaqLocked && categories?.length === 0
  const isWanted = siteId !== '' && (isFetchedAnew || !categories)
  return {
    data: isUncertain ? undefined : categories,
    ...useFetch(getFaq, { siteId }, isWanted),
  }
}
