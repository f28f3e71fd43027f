/*
 * Turns `faqCategoryId` from the path into a number, since the page compares ids strictly as
 * numbers.
 */
import { useParams } from 'wouter'
import { FaqCategoryDetails } from '../components/FaqCategoryDetails/FaqCategoryDetails'
import { useCategories } from './useCategories'

export const FaqCategoryDetailsContainer = () => {
  const id = Number(useParams().faqCategoryId)
  return <FaqCategoryDetails id={id} categories={useCategories()} />
}
