import { Route, Switch } from 'wouter'
import { withReducer } from '@/helpers/persistence/withReducer'
import { pagePaths } from '../config'
import { faqReducer } from '../reducers/faqReducer'
import { FaqCategoriesContainer } from './FaqCategoriesContainer'
import { FaqCategoryDetailsContainer } from './FaqCategoryDetailsContainer'

const FaqRouter = () => (
  <Switch>
    <Route path={pagePaths.Module} component={FaqCategoriesContainer} />
    <Route path={pagePaths.FaqCategory} component={FaqCategoryDetailsContainer} />
  </Switch>
)

export default withReducer('Faq', faqReducer)(FaqRouter)
