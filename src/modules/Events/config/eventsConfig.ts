import { getBrandConfig } from '@/helpers/brand/getBrandConfig'

export const eventsConfig = () =>
  getBrandConfig({
    default: {
      /** People mark events with a star, and find them again by it. */
      isInterestEnabled: true,
      /** People choose among the subjects that events are tagged with. */
      displayPreferencesFilter: false,
      detailsApiVersion: 'v4',
    },
    rudozuzer: {
      isInterestEnabled: false,
      displayPreferencesFilter: true,
      detailsApiVersion: 'v3',
    },
  })
