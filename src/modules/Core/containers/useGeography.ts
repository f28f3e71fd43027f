import { useCallback, useEffect } from 'react'
import { useDispatch, useSelector, useStore } from 'react-redux'
import type { TextKey } from '@/helpers/languages/types'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { hasSession } from '@/helpers/tokens/hasSession'
import { getGeographies } from '../actions/getGeographies'
import { guessLanguage } from '../actions/guessLanguage'
import { setGeography } from '../actions/setGeography'
import { getGeoCode } from '../helpers/getGeoCode'

/** The current geography's code, where it is one that can be used. */
const selectGeoCode = (state: RootState) => {
  const geoCode = getGeoCode(state)
  const isUsable = state.Shared.geographies.list.some(
    ({ code, regionCode }) => code === geoCode && regionCode,
  )
  return isUsable ? geoCode : undefined
}

/**
 * The part of the world whose back end the app talks to, before anybody has signed in.
 * It also decides the language of those who have not chosen one.
 */
export const useGeography = () => {
  const dispatch = useDispatch<AppDispatch>()
  const { getState } = useStore<RootState>()
  const geographies = useSelector(({ Shared }: RootState) => Shared.geographies.list)
  const currentGeoCode = useSelector(selectGeoCode)

  const chooseGeography = useCallback(
    (code: string) => {
      dispatch(setGeography(code))
      dispatch(guessLanguage())
    },
    [dispatch],
  )

  const loadGeographies = useCallback(async () => {
    const { ok, responseData } = await dispatch(getGeographies())
    // The answer guesses where somebody is. What they have chosen holds.
    const code = selectGeoCode(getState()) ?? (ok ? responseData?.geolocationCode : undefined)
    if (code) chooseGeography(code)
  }, [dispatch, getState, chooseGeography])

  /** Waits for the geographies where they are not there yet. */
  const findGeoCode = async () => {
    if (!selectGeoCode(getState())) await loadGeographies()
    return selectGeoCode(getState())
  }

  useEffect(() => {
    if (!hasSession()) loadGeographies()
  }, [loadGeographies])

  // Where the back end can't tell where somebody is, nothing works until they say so.
  const failureKey: TextKey<'Core'> =
    geographies.length > 0 && !currentGeoCode ? 'Ref: Geography' : 'Something went wrong'

  return { geographies, currentGeoCode, failureKey, chooseGeography, findGeoCode }
}
