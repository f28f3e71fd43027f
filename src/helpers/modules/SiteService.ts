import type { RootState } from '@/helpers/store/types'

/** A service of the user's site, as the Core module keeps it. */
export type SiteService = RootState['Core']['services']['list'][number]
export type SetupOption = NonNullable<SiteService['setupOptions']>[number]
