import { getSiteId } from '@/helpers/core/getSiteId'
import { getOwn } from '@/helpers/records/getOwn'
import { store } from '@/helpers/store/store'
import { noCart } from './noCart'

/** The cart of the user's site as it is now. */
export const getCurrentSiteCart = () =>
  getOwn(store.getState().Shop?.cart ?? {}, getSiteId() ?? '') ?? noCart
