/*
 * Holds the campus sample contacts against the schema of the contacts answer.
 */
import { testAnswers } from '@/helpers/answers/testAnswers'
import { campusContacts } from '../mockResponse/contacts'
import { ContactsAnswer } from './ContactItem'

testAnswers({
  contacts: [ContactsAnswer, { siteContacts: campusContacts }],
})
