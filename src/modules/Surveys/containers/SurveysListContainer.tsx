/*
 * Reads the surveys from the store, lets useSiteItems pair them with the action that loads them,
 * and passes the result to the list.
 */
import { useSelector } from 'react-redux'
import { useSiteItems } from '@/helpers/siteItems/useSiteItems'
import type { RootState } from '@/helpers/store/types'
import { getSurveys } from '../actions/getSurveys'
import { SurveysList } from '../components/SurveysList/SurveysList'

export const SurveysListContainer = () => {
  const surveys = useSelector(({ Surveys }: RootState) => Surveys)
  return <SurveysList surveys={useSiteItems(getSurveys, surveys)} />
}
