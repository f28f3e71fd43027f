/*
 * Gives components the contacts of a site by pairing the getAll request with the stored record.
 */
import { useSelector } from 'react-redux'
import { useKnownOfSite } from '@/helpers/siteItems/useKnownOfSite'
import type { RootState } from '@/helpers/store/types'
import { getAll } from '../actions/getAll'

export const useContacts = () =>
  useKnownOfSite(
    getAll,
    useSelector(({ Contacts }: RootState) => Contacts?.contacts),
  )
