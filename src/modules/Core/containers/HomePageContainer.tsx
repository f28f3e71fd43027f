import { useSelector } from 'react-redux'
import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import type { RootState } from '@/helpers/store/types'
import { HomePage } from '../components/HomePage/HomePage'

const HomePageContainer = () => {
  const site = useSelector(({ Core }: RootState) => Core.context.site)
  const services = useSelector(({ Core }: RootState) => Core.services.list)
  return site ? <HomePage site={site} services={services} /> : <LoadingPage />
}

export default HomePageContainer
