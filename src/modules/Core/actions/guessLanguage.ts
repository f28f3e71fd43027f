import type { AppDispatch, RootState } from '@/helpers/store/types'
import { detectLanguage } from '../helpers/detectLanguage'
import { getGeoCode } from '../helpers/getGeoCode'

/** Has the app speak as the device does, as long as nobody has chosen a language. */
export const guessLanguage =
  () =>
  (dispatch: AppDispatch, getState: () => RootState): void => {
    const { currentLanguageCode, isUserSelected } = getState().Shared.language
    const code = detectLanguage(navigator.language, getGeoCode(getState()))
    if (isUserSelected || code === currentLanguageCode) return
    // Not kept: what somebody has chosen may be there, though it could not be read in time.
    dispatch({ type: 'APPLY_LANGUAGE', code, isUserSelected: false })
  }
