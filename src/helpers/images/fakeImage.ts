import { vi } from 'vitest'
import { provideFakeCore } from '@/helpers/core/provideFakeCore'
import { configureStore } from '@/helpers/store/store'

/** For tests: a back end that has one picture, or none. Gives the function that is asked for it. */
export const fakeImage = (mimeType = '', content = '') => {
  const getImage = vi.fn(() => async () => ({ ok: true, responseData: [{ mimeType, content }] }))
  provideFakeCore({ getImage })
  configureStore()
  return getImage
}
