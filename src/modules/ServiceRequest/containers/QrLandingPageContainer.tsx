/*
 * Checks the code of a scanned place before its user may go on to write a request. The two ids
 * from the address go to checkQrInfo; a refusal, or an answer without a site, leads to the error
 * page, while an answer with one shows the landing page and its way to the new request.
 */
import { useSelector } from 'react-redux'
import { Redirect, useParams } from 'wouter'
import { Loadable } from '@/components/templates/Loadable/Loadable'
import { useFetch } from '@/helpers/fetch/useFetch'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { fillPath } from '@/helpers/navigation/fillPath'
import { isSameId } from '@/helpers/records/findById'
import type { RootState } from '@/helpers/store/types'
import { pagePaths as corePaths } from '@/modules/Core/config/pagePaths'
import { checkQrInfo } from '../actions/checkQrInfo'
import { QrLandingPage } from '../components/QrLandingPage/QrLandingPage'
import { pagePaths } from '../config'
import { withLang } from '../context/withLang'
import { selectLocations } from '../helpers/selectLocations'

const Container = ({ label }: LangProps<'ServiceRequest', 'QrLandingPage'>) => {
  const { siteId = '', locationId = '' } = useParams()
  const { firstName, lastName } = useSelector(({ Core }: RootState) => Core.user)
  const isSiteChanged = useSelector(({ Core }: RootState) => Core.context.siteHasChanged === true)
  // Undefined as long as the store's locations don't hold this id; the page then gets no place
  // name.
  const place = useSelector((state: RootState) =>
    selectLocations(state).find(({ id }) => isSameId(id, locationId)),
  )
  const { isAnswered, isRefused, answer, ...check } = useFetch(checkQrInfo, { siteId, locationId })

  // The test for isAnswered matters: before the answer there is no site either, and the page would
  // redirect while it is still loading.
  if (isRefused || (isAnswered && !answer?.site)) {
    const state = { from: appHistory.location, errorBody: label('Ref: Error body') }
    return <Redirect to={corePaths.GenericErrorPage} replace state={state} />
  }
  return (
    <Loadable data={answer} {...check}>
      {() => (
        <QrLandingPage
          firstName={firstName}
          lastName={lastName}
          isSiteChanged={isSiteChanged}
          placeName={place?.title}
          createPath={fillPath(pagePaths.QrCreate, { siteId, locationId })}
        />
      )}
    </Loadable>
  )
}

export const QrLandingPageContainer = withLang(['QrLandingPage'])(Container)
