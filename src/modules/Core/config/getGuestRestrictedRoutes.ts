import { getBrandConfig } from '@/helpers/brand/getBrandConfig'
import { SERVICE } from '@/helpers/modules/service'
import { serviceTypes } from '@/helpers/modules/serviceTypes'

const personal = [serviceTypes[SERVICE.STAMP].path, serviceTypes[SERVICE.FOOD_ORDERS].path]

/** The pages that a guest has to register for. */
export const getGuestRestrictedRoutes = () =>
  getBrandConfig<string[]>({ default: [], orlan: personal, zarn: personal })
