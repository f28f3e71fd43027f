/*
 * Builds the plain action that carries a geography code to the store.
 */
import type { CoreAction } from '../types/CoreAction'

export const setGeography = (geoCode: string): CoreAction => ({ type: 'GEOGRAPHY_SET', geoCode })
