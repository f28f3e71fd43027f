/*
 * Joins the stays in the store with the request that reads them, by means of useKnown, and hands
 * the result to the list together with the settings from its props.
 */
import { useSelector } from 'react-redux'
import type { ListSettingsProps } from '@/components/templates/ListPage/useListSettings'
import { useKnown } from '@/helpers/fetch/useKnown'
import type { RootState } from '@/helpers/store/types'
import { getStays } from '../actions/getStays'
import { StaysList } from '../components/StaysList/StaysList'

export const StaysListContainer = (props: ListSettingsProps) => {
  const list = useSelector(({ Accomodation }: RootState) => Accomodation?.list)
  return <StaysList {...props} stays={useKnown(getStays, {}, list)} />
}
