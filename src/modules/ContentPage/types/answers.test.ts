/*
 * Checks the sample page `gettingHere` against the schema `ContentPageItem` by way of
 * `testAnswers`.
 */
import { testAnswers } from '@/helpers/answers/testAnswers'
import { gettingHere } from '../mockResponse/contentPages'
import { ContentPageItem } from './ContentPageItem'

testAnswers({
  'pages of a site': [ContentPageItem, gettingHere],
})
