/*
 * Puts the module together: its routes, the list tied to the store, and the reducer, which
 * withReducer adds along with the fields to keep.
 */
import { useSelector } from 'react-redux'
import { Route } from 'wouter'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withReducer } from '@/helpers/persistence/withReducer'
import { useSiteItems } from '@/helpers/siteItems/useSiteItems'
import type { RootState } from '@/helpers/store/types'
import { Success } from '../components/Success/Success'
import { SurveysList } from '../components/SurveysList/SurveysList'
import { modulePath, pagePaths } from '../config'
import { getSurveys, keptFields, surveysReducer } from '../slice'
import { SurveyContainer } from './SurveyContainer'

const SurveysListContainer = () => {
  const surveys = useSelector(({ Surveys }: RootState) => Surveys)
  return <SurveysList surveys={useSiteItems(getSurveys, surveys)} />
}

/**
 * The path "/surveys/success" fits the pattern of a survey too, with "success" as the id, so its
 * route stands first. The optional wildcard also lets in addresses that go on after the id.
 */
const SurveysRouter = () => (
  <ModuleRoutes modulePath={modulePath}>
    <Route path={pagePaths.Module} component={SurveysListContainer} />
    <Route path={pagePaths.Success} component={Success} />
    <Route path={`${pagePaths.Survey}/*?`} component={SurveyContainer} />
  </ModuleRoutes>
)

export default withReducer('Surveys', surveysReducer, keptFields)(SurveysRouter)
