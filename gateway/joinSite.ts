import { contracts } from '@/modules/Core/mockResponse/contracts'
import { campus, hospital } from '@/modules/Core/mockResponse/sites'
import { harbourTheme, riverTheme } from '@/modules/Core/mockResponse/themes'
import { toActiveSite } from '@/modules/Core/mockResponse/userContext'
import type { Site } from '@/modules/Core/types/Site'
import type { User } from './users.ts'

const themes = new Map([
  [campus.id, riverTheme],
  [hospital.id, harbourTheme],
])

/** Makes a site the user's active one, which also brings its contract and its look. */
export const joinSite = (user: User, site: Site) => {
  const theme = themes.get(site.id)
  user.siteIds = [...new Set([...user.siteIds, site.id])]
  user.context.site = toActiveSite(site)
  user.context.contract = contracts.find(({ id }) => id === site.contractId) ?? null
  user.context.theme = theme ? { id: theme.id, name: theme.name } : null
}
