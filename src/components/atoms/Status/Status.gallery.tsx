/*
 * Shows Status with two different icons, once for work in progress and once for work done.
 */
import { CheckSmallIcon } from '../Icons/CheckSmallIcon'
import { RefreshIcon } from '../Icons/RefreshIcon'
import { Status } from './Status'

export const gallery = {
  title: 'Status',
  states: {
    Open: () => <Status icon={<RefreshIcon />} status="In progress" />,
    Closed: () => <Status icon={<CheckSmallIcon />} status="Done" />,
  },
}
