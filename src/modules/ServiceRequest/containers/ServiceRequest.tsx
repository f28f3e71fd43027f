import { Route } from 'wouter'
import { useListSettings } from '@/components/templates/ListPage/useListSettings'
import { type SetupOptions, withSetupOptions } from '@/helpers/modules/withSetupOptions'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withReducer } from '@/helpers/persistence/withReducer'
import { ComplainSuccess, FeedbackSuccess } from '../components/ThankYou/ThankYou'
import { modulePath, pagePaths } from '../config'
import { serviceRequestReducer } from '../reducers/serviceRequestReducer'
import { keptFields } from '../types/keptFields'
import { CommentContainer } from './CommentContainer'
import { CreateTunnel } from './CreateTunnel'
import { DetailsContainer } from './DetailsContainer'
import { HomeContainer } from './HomeContainer'
import { QrCreateTunnel } from './QrCreateTunnel'
import { QrLandingPageContainer } from './QrLandingPageContainer'
import { RequestFeedbackContainer } from './RequestFeedbackContainer'
import { TutorialsContainer } from './TutorialsContainer'
import { useSiteLocations } from './useSiteLocations'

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

export default withReducer(
  'ServiceRequest',
  serviceRequestReducer,
  keptFields,
)(withSetupOptions('ServiceRequest', ServiceRequestRouter))
