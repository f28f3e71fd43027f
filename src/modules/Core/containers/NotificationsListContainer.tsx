/*
 * Joins the notifications in the store with the state of their fetching and closing, and hands it
 * all to the list. Each notification gets two paths, one for its linked entity and one for its
 * survey, both worked out from the services of the site.
 */
import { useSelector } from 'react-redux'
import { useSiteId } from '@/helpers/core/useSiteId'
import { useKnown } from '@/helpers/fetch/useKnown'
import type { RootState } from '@/helpers/store/types'
import { getNotifications } from '../actions/getNotifications'
import { getLinkedPath } from '../api/getLinkedPath'
import { NotificationsList } from '../components/NotificationsList/NotificationsList'
import { useClosing } from './useClosing'

const NotificationsListContainer = () => {
  const list = useSelector(({ Core }: RootState) => Core.notifications)
  const services = useSelector(({ Core }: RootState) => Core.services.list)
  const siteId = useSiteId()
  // The last argument is false while the site id is still empty, as there is no site to ask for
  // yet.
  const { data: known, ...fetching } = useKnown(getNotifications, { siteId }, list, siteId !== '')
  const { unclosedIds, isClearing, close, clear } = useClosing()

  // Stays undefined while nothing is known, which differs from an empty list.
  const data = known?.map(notification => ({
    ...notification,
    linkedPath: getLinkedPath(notification.linkedEntity, notification.objectId, services),
    surveyPath: getLinkedPath('Survey', notification.surveyId, services),
  }))

  return (
    <NotificationsList
      notifications={{ data, ...fetching }}
      unclosed={list.filter(({ id }) => unclosedIds.includes(id))}
      isClearing={isClearing}
      onClose={close}
      onClear={() => clear(list.map(({ id }) => id))}
    />
  )
}

export default NotificationsListContainer
