import { Route } from 'wouter'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withReducer } from '@/helpers/persistence/withReducer'
import { Success } from '../components/Success/Success'
import { modulePath, pagePaths } from '../config'
import { surveysReducer } from '../reducers/surveysReducer'
import { keptFields } from '../types/keptFields'
import { SurveyContainer } from './SurveyContainer'
import { SurveysListContainer } from './SurveysListContainer'

const SurveysRouter = () => (
  <ModuleRoutes modulePath={modulePath}>
    <Route path={pagePaths.Module} component={SurveysListContainer} />
    <Route path={pagePaths.Success} component={Success} />
    <Route path={`${pagePaths.Survey}/*?`} component={SurveyContainer} />
  </ModuleRoutes>
)

export default withReducer('Surveys', surveysReducer, keptFields)(SurveysRouter)
