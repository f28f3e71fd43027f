/*
 * Hands testAnswers the schema of the token answer with a sample that fills each field.
 */
import { testAnswers } from '@/helpers/answers/testAnswers'
import { TokenAnswer } from './TokenAnswer'

testAnswers({
  'the link to the food log': [
    TokenAnswer,
    { access_token: 'a', expires_in: 1, refresh_token: 'b', user_id: 'c', scope: 'profile' },
  ],
})
