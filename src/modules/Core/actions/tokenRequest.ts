/*
 * Describes the token call once for its users, with a form as its body.
 */
import { mainApiWithoutKey } from '@/helpers/fetch/mainApiWithoutKey'

export const tokenRequest = mainApiWithoutKey(
  'POST',
  '/v2/oauth/token',
  'application/x-www-form-urlencoded',
)
