import { getOwn } from '@/helpers/records/getOwn'
import { settings } from '@/helpers/settings/settings'
import { BrandKey } from './BrandKey'

/** The brand of this app; nothing when it is none of the four. */
export const getBrandKey = () => getOwn<BrandKey>(BrandKey, settings.APP_NAME.toUpperCase())
