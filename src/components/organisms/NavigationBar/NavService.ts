import type { SiteService } from '@/helpers/modules/SiteService'
import type { SERVICE } from '@/helpers/modules/service'

/** A service that the app knows and may offer in its navigation. */
export type NavService = SiteService & { name: SERVICE }
