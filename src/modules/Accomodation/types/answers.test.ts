/*
 * Pairs the two answer schemas with the sample stays for testAnswers, so a change to either
 * concerns the other.
 */
import { testAnswers } from '@/helpers/answers/testAnswers'
import { createStay, createStays } from '../mockResponse/createStays'
import { StayDetailsAnswer, StaysAnswer } from './StayItem'

testAnswers({
  stays: [StaysAnswer, { stays: createStays() }],
  'the details of a stay': [StayDetailsAnswer, createStay()],
})
