import { useSelector } from 'react-redux'
import type { RootState } from '@/helpers/store/types'
import { Child } from '../components/Child/Child'

export const ChildContainer = () => {
  const services = useSelector(({ Core }: RootState) => Core.services.list)
  const isFetching = useSelector(({ Core }: RootState) => Boolean(Core.locks.getAvailableServices))
  return <Child services={services} isLoading={isFetching && services.length === 0} />
}
