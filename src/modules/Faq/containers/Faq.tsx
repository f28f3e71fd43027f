/*
 * Joins the Faq pages to the router and the store. Each route renders a small container that
 * passes the result of `useCategories` to its page, so both pages read the same part of the state.
 */
import { useSelector } from 'react-redux'
import { Route, useParams } from 'wouter'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withReducer } from '@/helpers/persistence/withReducer'
import { useKnownOfSite } from '@/helpers/siteItems/useKnownOfSite'
import type { RootState } from '@/helpers/store/types'
import { FaqCategories } from '../components/FaqCategories/FaqCategories'
import { FaqCategoryDetails } from '../components/FaqCategoryDetails/FaqCategoryDetails'
import { modulePath, pagePaths } from '../config'
import { faqReducer, getFaq, keptFields } from '../slice'

/**
 * `Faq` is optional in `RootState`, so the selector gives `undefined` while that part of the state
 * is absent.
 */
const useCategories = () =>
  useKnownOfSite(
    getFaq,
    useSelector(({ Faq }: RootState) => Faq?.categories),
  )

const FaqCategoriesContainer = () => <FaqCategories categories={useCategories()} />

const FaqCategoryDetailsContainer = () => {
  // Ids are numbers but the path is text: `'02'` becomes 2.
  const id = Number(useParams().faqCategoryId)
  return <FaqCategoryDetails id={id} categories={useCategories()} />
}

const FaqRouter = () => (
  <ModuleRoutes modulePath={modulePath}>
    <Route path={pagePaths.Module} component={FaqCategoriesContainer} />
    <Route path={pagePaths.FaqCategory} component={FaqCategoryDetailsContainer} />
  </ModuleRoutes>
)

export default withReducer('Faq', faqReducer, keptFields)(FaqRouter)
