import { useDispatch, useSelector } from 'react-redux'
import { appHistory } from '@/helpers/navigation/appHistory'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { logout } from '../actions/logout'
import { FitbitConnect } from '../components/FitbitConnect/FitbitConnect'
import { pagePaths } from '../config'
import { askForConsent } from '../helpers/askForConsent'
import { getFitbitConnectMode } from '../helpers/getFitbitConnectMode'
import { useConsent } from './useConsent'
import { useReferer } from './useReferer'

export const FitbitConnectContainer = () => {
  const dispatch = useDispatch<AppDispatch>()
  const fitbit = useSelector(({ Fitbit }: RootState) => Fitbit)
  const isConnected = Boolean(fitbit?.accessToken)
  useReferer(isConnected)
  useConsent(isConnected)
  return (
    <FitbitConnect
      mode={getFitbitConnectMode(isConnected, Boolean(fitbit?.errors.getFitbitToken))}
      userFullName={fitbit?.fullName ?? ''}
      isLoading={Boolean(fitbit?.locks.getFitbitToken)}
      connect={askForConsent}
      fitbitLogout={() => {
        dispatch(logout())
        appHistory.replace(pagePaths.Module)
      }}
      resetAuthErrors={() => dispatch({ type: 'CLEAR_FITBIT_AUTH_ERROR' })}
    />
  )
}
