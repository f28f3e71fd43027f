/*
 * Pairs the `getFaq` call with the categories in the store, which are `undefined` while the `Faq`
 * state is absent.
 */
import { useSelector } from 'react-redux'
import { useKnownOfSite } from '@/helpers/siteItems/useKnownOfSite'
import type { RootState } from '@/helpers/store/types'
import { getFaq } from '../actions/getFaq'

export const useCategories = () =>
  useKnownOfSite(
    getFaq,
    useSelector(({ Faq }: RootState) => Faq?.categories),
  )
