/*
 * Holds the campus samples against the answer schemas: together as one list, and one by one as
 * details with a full picture.
 */
import { testAnswers } from '@/helpers/answers/testAnswers'
import { picture } from '@/modules/Core/mockResponse/picture'
import { createCampusNews } from '../mockResponse/campusNews'
import { toNewsDetails } from '../mockResponse/createNews'
import { ContentAnswer, ContentListAnswer } from './ContentItem'

const news = createCampusNews()

testAnswers({
  news: [ContentListAnswer, { contents: news }],
  'details of news': [ContentAnswer, ...news.map(item => toNewsDetails(item, [picture]))],
})
