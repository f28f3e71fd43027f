/*
 * Maps the module's paths to its pages: the facility picker, the thank-you page and the form. The
 * picker answers both the module's root and the facilities path.
 */
import { Route } from 'wouter'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withReducer } from '@/helpers/persistence/withReducer'
import { FacilityPicker } from '../components/FacilityPicker/FacilityPicker'
import { SuccessPage } from '../components/SuccessPage/SuccessPage'
import { modulePath, pagePaths } from '../config'
import { keptFields, reviewReducer } from '../slice'
import { ReviewFormContainer } from './ReviewFormContainer'

const ReviewRouter = () => (
  <ModuleRoutes modulePath={modulePath}>
    <Route path={pagePaths.Module}>
      <FacilityPicker />
    </Route>
    <Route path={pagePaths.FacilityReview}>
      <FacilityPicker />
    </Route>
    <Route path={pagePaths.SubmitSuccess} component={SuccessPage} />
    <Route path={pagePaths.ReviewForm} component={ReviewFormContainer} />
  </ModuleRoutes>
)

/**
 * Registers the reducer under the name 'Review', the key by which the form reads its state, along
 * with the fields to be persisted.
 */
export default withReducer('Review', reviewReducer, keptFields)(ReviewRouter)
