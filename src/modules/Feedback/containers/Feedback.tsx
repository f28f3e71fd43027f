import { Route } from 'wouter'
import { type SetupOptions, withSetupOptions } from '@/helpers/modules/withSetupOptions'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withReducer } from '@/helpers/persistence/withReducer'
import { CreateFailure } from '../components/CreateFailure/CreateFailure'
import { CreateSuccess } from '../components/CreateSuccess/CreateSuccess'
import { pagePaths } from '../config'
import { getFeedbackModuleConfig } from '../config/getFeedbackModuleConfig'
import { resultPaths } from '../config/resultPaths'
import { FeedbackFormContainer } from '../context/FeedbackFormContainer'
import { getCategories } from '../helpers/getCategories'
import { feedbackReducer, keptFields } from '../slice'
import { FeedbackCreateContainer } from './FeedbackCreateContainer'
import { FeedbackCreateFlowContainer } from './FeedbackCreateFlowContainer'

const FeedbackRouter = ({ setupOptions }: { setupOptions: SetupOptions }) => {
  const { isActive, steps } = getFeedbackModuleConfig().dynamicFlow
  return (
    <ModuleRoutes modulePath={pagePaths.Module}>
      <Route path={pagePaths.Form}>
        <FeedbackFormContainer {...resultPaths} />
      </Route>
      <Route path={pagePaths.Success} component={CreateSuccess} />
      <Route path={pagePaths.Failure} component={CreateFailure} />
      <Route path={`${pagePaths.Module}/*?`}>
        {isActive ? (
          <FeedbackCreateFlowContainer steps={steps} />
        ) : (
          <FeedbackCreateContainer categories={getCategories(setupOptions)} />
        )}
      </Route>
    </ModuleRoutes>
  )
}

export default withReducer(
  'Feedback',
  feedbackReducer,
  keptFields,
)(withSetupOptions('Feedback', FeedbackRouter))
