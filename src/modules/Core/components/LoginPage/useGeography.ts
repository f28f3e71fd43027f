import { useCallback, useEffect } from 'react'
import { useDispatch, useSelector, useStore } from 'react-redux'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { applyLanguage } from '../../actions/applyLanguage'
import { getGeographies } from '../../actions/getGeographies'
import { setGeography } from '../../actions/setGeography'
import { detectLanguage } from './detectLanguage'

/** The current geography's code, where it is one that can be used. */
const selectGeoCode = ({ Core, Shared }: RootState) => {
  const code = Core.context.currentGeoCode ?? Shared.geographies.defaultGeoCode
  return Shared.geographies.list.find(geography => geography.code === code && geography.regionCode)
    ?.code
}

/**
 * The part of the world whose back end the app talks to, before anybody has signed in.
 * It also decides the language of those who have not chosen one.
 */
export const useGeography = () => {
  const dispatch = useDispatch<AppDispatch>()
  const { getState } = useStore<RootState>()
  const geographies = useSelector(({ Shared }: RootState) => Shared.geographies.list)
  const geoCode = useSelector(selectGeoCode)

  const chooseGeography = useCallback(
    (code: string) => {
      if (code !== selectGeoCode(getState())) dispatch(setGeography(code))
      if (getState().Shared.language.isUserSelected) return
      const language = detectLanguage(navigator.language, code)
      if (language !== getState().Shared.language.currentLanguageCode) {
        dispatch(applyLanguage({ code: language, isUserSelected: false }))
      }
    },
    [dispatch, getState],
  )

  /** True once the geographies are known. */
  const loadGeographies = useCallback(async () => {
    const { ok, responseData } = await dispatch(getGeographies())
    if (responseData?.geolocationCode) chooseGeography(responseData.geolocationCode)
    return Boolean(ok)
  }, [dispatch, chooseGeography])

  useEffect(() => {
    loadGeographies()
  }, [loadGeographies])

  return { geographies, geoCode, chooseGeography, loadGeographies }
}
