import { lastWins } from '@/helpers/fetch/lastWins'
import { updateUserContext } from '../api/updateUserContext'

/** Changes the language in which the back end writes to the user. */
export const saveLanguage = lastWins<{ preferredLanguageCode: string }>(updateUserContext)
