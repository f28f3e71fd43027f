import { provideFakeCore } from '@/helpers/core/provideFakeCore'
import { sharedDefaultState } from '@/helpers/store/sharedReducer'
import { configureStore } from '@/helpers/store/store'

/** For tests: a new store, in which the app speaks this language. */
export const speakForTest = (currentLanguageCode: string) => {
  provideFakeCore()
  configureStore({ Shared: { ...sharedDefaultState, language: { currentLanguageCode } } })
}
