/*
 * Checks the card's schema against a mock card made by the same helper as the mock answers.
 */
import { testAnswers } from '@/helpers/answers/testAnswers'
import { createCollection } from '../mockResponse/createCollection'
import { StampCollection } from './StampCollection'

testAnswers({
  'the card of stamps': [StampCollection, createCollection(7)],
})
