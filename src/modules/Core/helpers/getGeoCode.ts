import type { RootState } from '@/helpers/store/types'

/** The part of the world that the user has chosen, else the one where the back end sees them. */
export const getGeoCode = ({ Core, Shared }: RootState) =>
  Core.context.currentGeoCode ?? Shared.geographies.defaultGeoCode
