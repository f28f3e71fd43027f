import { parseSetting } from '@/helpers/settings/parseSetting'
import { settings } from '@/helpers/settings/settings'
import type { SiteService } from '../types/SiteService'

interface ServicesSetting {
  /** The names of the only services that this build shows. */
  serviceConfiguration?: string[] | null
  /** Those that it adds where a site lacks them, as far as it shows them. */
  defaultServices?: SiteService[]
}

const setting: ServicesSetting = Object(parseSetting(settings.SERVICES))

export const { serviceConfiguration = null, defaultServices = [] } = setting
