/*
 * Maps the module's addresses to its pages, with the reducer and the setup options wrapped around
 * the router. The places of the site are requested above the routes, so this starts whichever page
 * is opened first; they travel as a Fetched value to the create tunnel, the one route that takes
 * them. The tutorials page records that it was read and then hands over to another address.
 */
import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { Route } from 'wouter'
import { useListSettings } from '@/components/templates/ListPage/useListSettings'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import { useSiteId } from '@/helpers/core/useSiteId'
import { useFetch } from '@/helpers/fetch/useFetch'
import { isAppPath } from '@/helpers/links/isAppPath'
import { readSetupOption } from '@/helpers/modules/readSetupOption'
import { type SetupOptions, withSetupOptions } from '@/helpers/modules/withSetupOptions'
import { appHistory } from '@/helpers/navigation/appHistory'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { useQueryParams } from '@/helpers/navigation/useQueryParams'
import { withReducer } from '@/helpers/persistence/withReducer'
import type { AppDispatch } from '@/helpers/store/types'
import { getAllLocations } from '../actions/getAllLocations'
import { recallLocations } from '../actions/keptLocations'
import { viewTutorials } from '../actions/viewTutorials'
import { ComplainSuccess, FeedbackSuccess } from '../components/ThankYou/ThankYou'
import { Tutorials } from '../components/Tutorials/Tutorials'
import { modulePath, pagePaths } from '../config'
import { selectLocations } from '../helpers/selectLocations'
import { serviceRequestReducer } from '../reducers/serviceRequestReducer'
import { keptFields } from '../types/keptFields'
import type { RequestLocation } from '../types/RequestLocation'
import { CommentContainer } from './CommentContainer'
import { CreateTunnel } from './CreateTunnel'
import { DetailsContainer } from './DetailsContainer'
import { HomeContainer } from './HomeContainer'
import { QrCreateTunnel } from './QrCreateTunnel'
import { QrLandingPageContainer } from './QrLandingPageContainer'
import { RequestFeedbackContainer } from './RequestFeedbackContainer'

const TutorialsContainer = () => {
  const dispatch = useDispatch<AppDispatch>()
  const { redirectTo } = useQueryParams()
  const goOn = () => {
    dispatch(viewTutorials())
    // The target comes from the address, so it is followed only if isAppPath accepts it; otherwise
    // the user lands on the module's main page. Replacing the history entry keeps "back" from
    // returning to the tutorials.
    appHistory.replace(isAppPath(redirectTo) ? redirectTo : pagePaths.Module)
  }
  return <Tutorials onRead={goOn} />
}

/** Has all places of the site there before somebody looks for one: once a visit. */
const useSiteLocations = (setupOptions: SetupOptions): Fetched<RequestLocation[]> => {
  const siteId = useSiteId()
  const locations = useSelector(selectLocations)
  const isSearchedOnly = readSetupOption('disableLocationsTree', setupOptions).isActive
  // True only with a known site, a tree that isn't disabled and nothing in the store. The first
  // place that arrives turns it false, which ends the need for both the recall and the fetch
  // below.
  const isMissing = siteId !== '' && !isSearchedOnly && locations.length === 0
  const dispatch = useDispatch<AppDispatch>()
  useEffect(() => {
    // Runs again when the site changes while its places are missing, so each site recalls its own.
    if (isMissing) dispatch(recallLocations(siteId))
  }, [dispatch, isMissing, siteId])
  const { isAnswered, ...fetched } = useFetch(getAllLocations, { siteId }, isMissing)
  // Undefined means "not known yet", an empty list means "answered, but no places". With
  // disableLocationsTree active, isMissing is false and the list is passed on at once, even when
  // empty.
  return { ...fetched, data: isMissing && !isAnswered ? undefined : locations }
}

const ServiceRequestRouter = ({ setupOptions }: { setupOptions: SetupOptions }) => {
  const locations = useSiteLocations(setupOptions)
  const listSettings = useListSettings()
  return (
    <ModuleRoutes modulePath={modulePath}>
      <Route path={`${pagePaths.Create}/*?`}>
        <CreateTunnel locations={locations} setupOptions={setupOptions} />
      </Route>
      <Route path={`${pagePaths.QrCreate}/*?`}>
        <QrCreateTunnel setupOptions={setupOptions} />
      </Route>
      <Route path={`${pagePaths.QrLandingPage}/*?`} component={QrLandingPageContainer} />
      <Route path={pagePaths.Details}>
        <DetailsContainer setupOptions={setupOptions} />
      </Route>
      <Route path={pagePaths.Comment} component={CommentContainer} />
      <Route path={pagePaths.Feedback} component={RequestFeedbackContainer} />
      <Route path={pagePaths.FeedbackSuccess} component={FeedbackSuccess} />
      <Route path={pagePaths.ComplainSuccess} component={ComplainSuccess} />
      <Route path={pagePaths.Tutorials} component={TutorialsContainer} />
      <Route path={pagePaths.Module}>
        <HomeContainer {...listSettings} />
      </Route>
    </ModuleRoutes>
  )
}

/**
 * The reducer's wrapper is the outer one, so it renders before the setup options and the router
 * do.
 */
export default withReducer(
  'ServiceRequest',
  serviceRequestReducer,
  keptFields,
)(withSetupOptions('ServiceRequest', ServiceRequestRouter))
