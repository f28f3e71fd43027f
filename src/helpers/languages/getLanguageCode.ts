import { store } from '@/helpers/store/store'

/** The language that the app speaks now; the reference as long as there is no store. */
export const getLanguageCode = () =>
  store?.getState().Shared.language.currentLanguageCode ?? 'en-US'
