/*
 * Passes the result of `useCategories` on to the `FaqCategories` page.
 */
import { FaqCategories } from '../components/FaqCategories/FaqCategories'
import { useCategories } from './useCategories'

export const FaqCategoriesContainer = () => <FaqCategories categories={useCategories()} />
