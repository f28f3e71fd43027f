import { getBrandConfig } from '@/helpers/brand/getBrandConfig'

/** One brand has all that it knows of a survey in the list, the others in the survey itself. */
export const getSurveyDetails = <Result>(loadOne: () => Result, loadList: () => Result) =>
  getBrandConfig({ default: loadOne, rudozuzer: loadList })()
