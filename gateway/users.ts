import type { IdentityProvider } from '@/helpers/constants/IdentityProvider'
import { createAcknowledgements } from '@/modules/Core/mockResponse/legalDocuments'
import { createNotifications } from '@/modules/Core/mockResponse/notifications'
import { camp, campus, hospital, sites } from '@/modules/Core/mockResponse/sites'
import { userContext } from '@/modules/Core/mockResponse/userContext'
import { joinSite } from './joinSite.ts'

type SampleContext = typeof userContext

/** What somebody who has just come may not have yet. */
type Later = 'contract' | 'site' | 'theme' | 'preferredLocation'

export interface UserContext extends Omit<SampleContext, Later> {
  contract: SampleContext['contract'] | null
  site: SampleContext['site'] | null
  theme: SampleContext['theme'] | null
  preferredLocation?: SampleContext['preferredLocation']
}

type SampleNotification = ReturnType<typeof createNotifications>[number]

type Notification = Pick<SampleNotification, 'id' | 'title' | 'message' | 'notificationDate'> &
  Partial<SampleNotification>

export interface User {
  /** What the app is told about the user; the e-mail address is the user name. */
  context: UserContext
  password: string
  role: 'Consumer App User' | 'Guest'
  /** The sites between which the user may choose. */
  siteIds: string[]
  acknowledgements: ReturnType<typeof createAcknowledgements>
  notifications: Notification[]
  /** Signs in there instead of with a password. */
  provider?: IdentityProvider
  /** Known to the food service's former app only, until the account is moved. */
  isOldAccount?: boolean
}

/** What it leaves out is as in the sample account. */
export interface UserOptions extends Partial<Omit<User, 'context'>> {
  context?: Partial<UserContext>
  /** Where they are. */
  siteId?: string
}

/** Somebody who has an account and nothing else yet. */
export const newcomer = {
  contract: null,
  site: null,
  theme: null,
  mobile: '',
  preferredLocation: undefined,
}

let count = 0

export const createUser = ({ context, siteId, ...options }: UserOptions = {}): User => {
  count += 1
  const user: User = {
    context: {
      ...structuredClone(userContext),
      contactId: `contact-${count}`,
      email: `user-${count}@rivage.example`,
      ...context,
    },
    password: 'Welcome-1',
    role: 'Consumer App User',
    siteIds: [campus.id, hospital.id, camp.id],
    acknowledgements: createAcknowledgements(),
    notifications: createNotifications(),
    ...options,
  }
  const site = sites.find(({ id }) => id === siteId)
  if (site) joinSite(user, site)
  return user
}
