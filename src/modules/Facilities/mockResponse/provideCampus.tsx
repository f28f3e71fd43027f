/*
 * Replaces the wrapper `withFacilities` by one with fixed sample data, so pages under test get
 * facilities without a request.
 */
import { moduleTables, provideModules } from '@/helpers/modules/moduleTables'
import { onDemand } from '@/helpers/modules/onDemand'
import type { ContextWrapper } from '@/helpers/modules/types'
import { campusFacilities } from './campusFacilities'

/**
 * Looks like a finished fetch: the data is there, nothing failed, and retrying does nothing.
 */
const facilities = { data: campusFacilities, hasFailed: false, onRetry: () => {} }

const withFacilities: ContextWrapper<{ facilities: typeof facilities }> = Page => props => (
  <Page {...props} facilities={facilities} />
)

/** For tests of other modules: their pages get the facilities of the sample campus. */
export const provideCampus = () =>
  provideModules({
    ...moduleTables,
    contextWrapperMap: new Map([
      ['./Facilities/context/withFacilities', onDemand(async () => ({ default: withFacilities }))],
    ]),
  })
