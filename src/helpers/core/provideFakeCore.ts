import type { RootState } from '@/helpers/store/types'
import { type CoreServices, provideCore } from './coreServices'

/** As much of the slice as the platform reads itself. */
export const nobody = { user: {}, context: {} } as RootState['Core']

/** For tests: a Core module that signs nobody in or out. */
export const provideFakeCore = (services: Partial<CoreServices> = {}) =>
  provideCore({
    coreReducer: (state = nobody) => state,
    refreshAccessToken: () => async () => ({ ok: false }),
    logout: () => async () => {},
    getImage: () => async () => ({ ok: false }),
    ...services,
  })
