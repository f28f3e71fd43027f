/*
 * Gathers what the home page shows from the store and from two hooks, and sets off the fetch that
 * asks for the notifications. The page gets just the first notification; whether it is still open
 * is worked out from the ids of useClosing.
 */
import { useSelector } from 'react-redux'
import { useFetch } from '@/helpers/fetch/useFetch'
import type { RootState } from '@/helpers/store/types'
import { getNotifications } from '../actions/getNotifications'
import { HomePage } from '../components/HomePage/HomePage'
import { useClosing } from './useClosing'
import { useServices } from './useServices'

const HomePageContainer = () => {
  const siteName = useSelector(({ Core }: RootState) => Core.context.site?.name)
  // An empty list makes this undefined, so the id below falls back to an empty string.
  const notification = useSelector(({ Core }: RootState) => Core.notifications[0])
  const isGuest = useSelector(({ Core }: RootState) => Boolean(Core.user.isGuest))
  const services = useServices()
  const { unclosedIds, close } = useClosing()
  useFetch(getNotifications, {})

  return (
    <HomePage
      siteName={siteName}
      services={services}
      notification={notification}
      isUnclosed={unclosedIds.includes(notification?.id ?? '')}
      onClose={close}
      isGuest={isGuest}
    />
  )
}

export default HomePageContainer
