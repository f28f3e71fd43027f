import { Route } from 'wouter'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withReducer } from '@/helpers/persistence/withReducer'
import { modulePath, pagePaths } from '../config'
import { faqReducer } from '../reducers/faqReducer'
import { keptFields } from '../types/keptFields'
import { FaqCategoriesContainer } from './FaqCategoriesContainer'
import { FaqCategoryDetailsContainer } from './FaqCategoryDetailsContainer'

const FaqRouter = () => (
  <ModuleRoutes modulePath={modulePath}>
    <Route path={pagePaths.Module} component={FaqCategoriesContainer} />
    <Route path={pagePaths.FaqCategory} component={FaqCategoryDetailsContainer} />
  </ModuleRoutes>
)

export default withReducer('Faq', faqReducer, keptFields)(FaqRouter)
