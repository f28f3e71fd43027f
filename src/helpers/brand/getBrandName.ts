import { getOwn } from '@/helpers/records/getOwn'
import { settings } from '@/helpers/settings/settings'
import { BrandName } from './BrandName'

/** The name under which people know this app; nothing when it is none of the four brands. */
export const getBrandName = () => getOwn<BrandName>(BrandName, settings.APP_NAME.toUpperCase())
