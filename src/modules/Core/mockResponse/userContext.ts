/*
 * Assembles the answer about the signed-in user from the samples for contract, site, language and
 * theme, so that their ids agree from one answer to the next. `toActiveSite` and
 * `toThemeReference` cut a full record down to what the context holds of it; the colours of the
 * theme, for instance, are left out.
 */
import { europe } from './contracts'
import { english } from './preferredLanguage'
import { campus, siteCodes, type sites } from './sites'
import { riverTheme } from './themes'

/** What the user context tells of a site. */
export const toActiveSite = ({ id, name, currency }: (typeof sites)[number]) => ({
  id,
  code: siteCodes.get(id) ?? '',
  name,
  isActive: true,
  currency,
})

/** How the user context names the theme, which is fetched on its own. */
export const toThemeReference = ({ id, name }: typeof riverTheme) => ({
  id,
  name,
  lastModifiedOn: '2024-03-11T09:30:00Z',
})

/**
 * The preferred place names its site again, taken from `campus` like `site` itself, so the two
 * can't drift apart.
 */
export const userContext = {
  contactId: 'contact-amelie',
  firstName: 'Amélie',
  lastName: 'Fournier',
  email: 'amelie@rivage.example',
  mobile: '+33612345678',
  qrCode: 'HV-0042-AMELIE',
  dayOfBirth: '1988-04-17',
  contract: europe,
  site: toActiveSite(campus),
  preferredLanguage: english,
  completedAppSetup: true,
  allowContent: '224960000',
  allowOffers: '224960001',
  theme: toThemeReference(riverTheme),
  preferredLocation: {
    id: 'rivage-c-3-0-7',
    name: 'Office 02',
    title: 'Office 02, East wing, Level 3, Building C',
    site: { id: campus.id, name: campus.name },
  },
}
