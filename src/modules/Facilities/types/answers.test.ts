/*
 * Runs the sample campus facilities through the shared answer test, against the `FacilitiesAnswer`
 * schema.
 */
import { testAnswers } from '@/helpers/answers/testAnswers'
import { campusFacilities } from '../mockResponse/campusFacilities'
import { FacilitiesAnswer } from './Facility'

testAnswers({
  facilities: [FacilitiesAnswer, { facilities: campusFacilities }],
})
