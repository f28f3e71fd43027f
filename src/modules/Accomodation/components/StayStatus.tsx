import { CheckSmallIcon } from '@/components/atoms/Icons/CheckSmallIcon'
import { RefreshIcon } from '@/components/atoms/Icons/RefreshIcon'
import { Status } from '@/components/atoms/Status/Status'
import { getOwn } from '@/helpers/records/getOwn'

/** As the back end names them. */
const STAY_STATUS = {
  CHECKED_IN: 'CheckedIn',
  CHECKED_OUT: 'CheckedOut',
  CONFIRMED: 'Confirmed',
} as const

const looks = {
  [STAY_STATUS.CHECKED_IN]: { Icon: RefreshIcon, color: 'icon_danger' },
  [STAY_STATUS.CHECKED_OUT]: { Icon: RefreshIcon, color: 'icon_success' },
  [STAY_STATUS.CONFIRMED]: { Icon: CheckSmallIcon, color: 'icon_success' },
}

/** Shows nothing of a status that is new to the app. */
export const StayStatus = ({ status }: { status: string }) => {
  const look = getOwn(looks, status)
  return look && <Status icon={<look.Icon />} status={status} inheritStyle={look.color} />
}
