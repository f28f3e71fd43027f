/*
 * Puts the module together: its reducer, its set-up options and the routes to its pages. The brand
 * decides whether the main page is the sentence or the page with categories, while form, success
 * and failure are the same for both. The containers send, and `resultPaths` tells the form where
 * to go afterwards.
 */
import { Route } from 'wouter'
import { getBrandConfig } from '@/helpers/brand/getBrandConfig'
import { type SetupOptions, withSetupOptions } from '@/helpers/modules/withSetupOptions'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withReducer } from '@/helpers/persistence/withReducer'
import { CreateFailure } from '../components/CreateFailure/CreateFailure'
import { CreateSuccess } from '../components/CreateSuccess/CreateSuccess'
import { pagePaths } from '../config'
import { dynamicFlowSteps } from '../config/dynamicFlowSteps'
import { resultPaths } from '../config/resultPaths'
import { FeedbackFormContainer } from '../context/FeedbackFormContainer'
import { getCategories } from '../helpers/getCategories'
import { feedbackReducer, keptFields } from '../slice'
import type { DynamicFlowStep } from '../types/DynamicFlow'
import { FeedbackCreateContainer } from './FeedbackCreateContainer'
import { FeedbackCreateFlowContainer } from './FeedbackCreateFlowContainer'

interface FeedbackModuleConfig {
  /** Feedback is given by completing a sentence whose choices come from the back end. */
  dynamicFlow: { isActive: boolean; steps: DynamicFlowStep[] }
}

const getFeedbackModuleConfig = () =>
  getBrandConfig<FeedbackModuleConfig>({
    default: { dynamicFlow: { isActive: false, steps: [] } },
    rudozuzer: { dynamicFlow: { isActive: true, steps: dynamicFlowSteps } },
  })

const FeedbackRouter = ({ setupOptions }: { setupOptions: SetupOptions }) => {
  // Read on each render, so a change of brand settings takes effect without loading the module
  // again. The last route's pattern also fits `/feedback/form` and the result pages, which is why
  // it stands after them; it serves both `/feedback` and `/feedback/create`.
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

/**
 * The reducer goes round the outside, as the containers further in work with the module's state.
 * `withSetupOptions` supplies the options from which the categories are taken.
 */
export default withReducer(
  'Feedback',
  feedbackReducer,
  keptFields,
)(withSetupOptions('Feedback', FeedbackRouter))
