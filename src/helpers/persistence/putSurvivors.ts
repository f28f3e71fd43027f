import { moduleTables } from '@/helpers/modules/moduleTables'
import { putFields } from '@/helpers/records/putFields'

/** Puts back what of a slice has outlived a logout. */
export const putSurvivors = (id: string, slice: object, survivors: object = {}) =>
  putFields(
    slice,
    survivors,
    moduleTables.moduleConfigMap.get(`./${id}/config`)?.logoutSurvivingDataStructure,
  )
