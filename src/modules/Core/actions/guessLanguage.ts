import type { AppDispatch, RootState } from '@/helpers/store/types'
import { defaultLanguages, languages } from '../config/languages'
import { getGeoCode } from '../helpers/getGeoCode'

const findByDevice = (tag: string) => {
  if (tag.length !== 2) return languages.find(({ code }) => code === tag)
  const spoken = languages.filter(({ code }) => code.startsWith(tag))
  return spoken.find(language => language.default) ?? spoken[0]
}

/** The interface language for somebody who has not chosen one. */
const detectLanguage = (deviceTag: string, geoCode: string | undefined) => {
  const language =
    findByDevice(deviceTag) ?? defaultLanguages.find(entry => entry.geoCode === geoCode)
  return language?.code ?? 'en-US'
}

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
