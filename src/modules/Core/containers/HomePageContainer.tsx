import { useDispatch, useSelector } from 'react-redux'
import { LoadingFailed } from '@/components/templates/Loadable/LoadingFailed'
import { useFetch } from '@/helpers/fetch/useFetch'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { getNotifications } from '../actions/getNotifications'
import { getUserContext } from '../api/getUserContext'
import { HomePage } from '../components/HomePage/HomePage'
import { useClosing } from './useClosing'
import { useServices } from './useServices'

const HomePageContainer = () => {
  const dispatch = useDispatch<AppDispatch>()
  const site = useSelector(({ Core }: RootState) => Core.context.site)
  const notification = useSelector(({ Core }: RootState) => Core.notifications[0])
  const isGuest = useSelector(({ Core }: RootState) => Boolean(Core.user.isGuest))
  const services = useServices()
  const { unclosedIds, close } = useClosing()
  useFetch(getNotifications, {})

  // The route guard has asked for the user, so this is a visit after a call that has failed.
  if (!site) return <LoadingFailed onRetry={() => dispatch(getUserContext())} />
  return (
    <HomePage
      site={site}
      services={services}
      notification={notification}
      isUnclosed={unclosedIds.includes(notification?.id ?? '')}
      onClose={close}
      isGuest={isGuest}
    />
  )
}

export default HomePageContainer
