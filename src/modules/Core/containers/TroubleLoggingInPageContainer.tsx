/*
 * Connects the trouble page to the store: it reads the user, the language and the geographies,
 * asks for the geographies when they are needed and lacking, and hands down callbacks that set a
 * geography, send feedback or request a support e-mail. Whoever has a session is redirected to the
 * home page and never sees the form.
 */
import { useDispatch, useSelector } from 'react-redux'
import { Redirect } from 'wouter'
import { useFetch } from '@/helpers/fetch/useFetch'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { hasSession } from '@/helpers/tokens/hasSession'
import { createFeedback } from '@/modules/Feedback/api/createFeedback'
import { getGeographies } from '../actions/getGeographies'
import { sendSupportEmail } from '../actions/sendSupportEmail'
import { setGeography } from '../actions/setGeography'
import { TroubleLoggingInPage } from '../components/TroubleLoggingInPage/TroubleLoggingInPage'
import { pagePaths } from '../config/pagePaths'
import { troubleLoggingInConfig } from '../config/troubleLoggingInConfig'
import { getGeoCode } from '../helpers/getGeoCode'

const TroubleLoggingInPageContainer = () => {
  const dispatch = useDispatch<AppDispatch>()
  const isUserLoggedIn = useSelector(hasSession)
  const { username, preferredLanguage } = useSelector(({ Core }: RootState) => Core.user)
  const currentGeoCode = useSelector(getGeoCode)
  const geographies = useSelector(({ Shared }: RootState) => Shared.geographies.list)
  // Only a form with a `geography` field needs the list. This stays true after an answer that
  // brought no geographies, so `isAnswered` has to tell "not there yet" (`data` is undefined) from
  // "there are none" (`data` is the empty list).
  const isMissing = 'geography' in troubleLoggingInConfig().formFields && geographies.length === 0
  // Hooks must run on each render, so this one stands before the redirect, and its condition
  // spares signed-in users the call.
  const { isAnswered, ...fetching } = useFetch(getGeographies, {}, isMissing && !isUserLoggedIn)

  if (isUserLoggedIn) return <Redirect to={pagePaths.Home} replace />
  return (
    <TroubleLoggingInPage
      preferredLanguage={preferredLanguage.languageCode}
      username={username ?? ''}
      geographies={{ data: isMissing && !isAnswered ? undefined : geographies, ...fetching }}
      currentGeoCode={currentGeoCode}
      dispatchSetGeography={geoCode => dispatch(setGeography(geoCode))}
      dispatchCreateFeedback={createFeedback}
      dispatchCreateSupportEmail={({ whatVillage: village, ...sender }) =>
        dispatch(sendSupportEmail({ ...sender, village }))
      }
    />
  )
}

export default TroubleLoggingInPageContainer
