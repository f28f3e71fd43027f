/*
 * Moves a user to another site by changing the given object. The site's id joins those that the
 * user has, while active site, contract and theme are replaced together; a contract or theme that
 * isn't found becomes null, so nothing of the previous site remains.
 */
import { contracts } from '@/modules/Core/mockResponse/contracts'
import { campus, hospital, type sites } from '@/modules/Core/mockResponse/sites'
import { harbourTheme, riverTheme } from '@/modules/Core/mockResponse/themes'
import { toActiveSite, toThemeReference } from '@/modules/Core/mockResponse/userContext'
import type { User } from './users.ts'

const themes = new Map([
  [campus.id, riverTheme],
  [hospital.id, harbourTheme],
])

/** Makes a site the user's active one, which also brings its contract and its look. */
export const joinSite = (user: User, site: (typeof sites)[number]) => {
  const theme = themes.get(site.id)
  user.siteIds = [...new Set([...user.siteIds, site.id])]
  user.context.site = toActiveSite(site)
  user.context.contract = contracts.find(({ id }) => id === site.contractId) ?? null
  user.context.theme = theme ? toThemeReference(theme) : null
}
