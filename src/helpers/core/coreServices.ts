import type { ApiResult } from '@/helpers/fetch/types'
import type { AsyncAction, RootState, SliceReducer } from '@/helpers/store/types'
import type { TokenResponse } from '@/helpers/tokens/types'

/** What the platform needs of the Core module, which it may not import. */
export interface CoreServices {
  coreReducer: SliceReducer<RootState['Core']>
  refreshAccessToken: (args: { refresh_token: string }) => AsyncAction<ApiResult<TokenResponse>>
  logout: (how?: { isRefused: boolean }) => AsyncAction<void>
  getImage: (args: {
    id: string
  }) => AsyncAction<ApiResult<{ mimeType?: string; content?: string }[]>>
}

export let core: CoreServices

/** Start-up hands the services over before it creates the store. */
export const provideCore = (services: CoreServices) => {
  core = services
}
