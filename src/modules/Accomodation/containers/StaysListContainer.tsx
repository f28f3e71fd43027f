import { useSelector } from 'react-redux'
import type { ListSettingsProps } from '@/components/templates/ListPage/useListSettings'
import { useFetch } from '@/helpers/fetch/useFetch'
import type { RootState } from '@/helpers/store/types'
import { getStays } from '../actions/getStays'
import { StaysList } from '../components/StaysList/StaysList'

export const StaysListContainer = (props: ListSettingsProps) => {
  const list = useSelector(({ Accomodation }: RootState) => Accomodation?.list)
  const { isAnswered, ...fetching } = useFetch(getStays, {})
  // That there are none, only the answer can say.
  const data = list?.length || isAnswered ? list : undefined
  return <StaysList {...props} stays={{ data, ...fetching }} />
}
