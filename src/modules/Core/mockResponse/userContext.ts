import { communicationPreferencesCodes } from '../config/communicationPreferences'
import type { Site } from '../types/Site'
import type { UserContext } from '../types/UserContext'
import { europe } from './contracts'
import { english } from './preferredLanguage'
import { campus } from './sites'
import { riverTheme } from './themes'

/** What the user context tells of a site. */
export const toActiveSite = ({ id, code, name, currency }: Site): Site => ({
  id,
  code,
  name,
  isActive: true,
  currency,
})

export const userContext: UserContext = {
  contactId: 'contact-amelie',
  firstName: 'Amélie',
  lastName: 'Fournier',
  email: 'amelie@rivage.example',
  mobile: '+33612345678',
  qrCode: 'HV-0042-AMELIE',
  contract: europe,
  site: toActiveSite(campus),
  preferredLanguage: english,
  allowContent: communicationPreferencesCodes.allow,
  allowOffers: communicationPreferencesCodes.reject,
  theme: { id: riverTheme.id, name: riverTheme.name, lastModifiedOn: '2024-03-11T09:30:00Z' },
  preferredLocation: {
    id: 'rivage-c-3-0-7',
    name: 'Office 02',
    title: 'Office 02, East wing, Level 3, Building C',
    site: { id: campus.id, name: campus.name },
  },
}
