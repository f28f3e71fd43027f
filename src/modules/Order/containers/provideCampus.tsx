import { moduleTables, provideModules } from '@/helpers/modules/moduleTables'
import { onDemand } from '@/helpers/modules/onDemand'
import type { ContextWrapper } from '@/helpers/modules/types'
import { campusFacilities } from '@/modules/Facilities/mockResponse/campusFacilities'
import type { FacilitiesProps } from './FacilitiesProps'

const withFacilities: ContextWrapper<FacilitiesProps> = Page => props => (
  <Page {...props} facilities={campusFacilities} />
)

/** For tests: the pages of the module get the facilities of the sample campus. */
export const provideCampus = () =>
  provideModules({
    ...moduleTables,
    contextWrapperMap: new Map([
      ['./Facilities/context/withFacilities', onDemand(async () => ({ default: withFacilities }))],
    ]),
  })
