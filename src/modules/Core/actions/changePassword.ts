import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'

interface Passwords {
  password: string
  /** Left out where the brand doesn't ask for it. */
  old_password?: string
}

/** The answer of a refusal says why, as a code of the back end. */
export const changePassword = createApiAction<Passwords>({
  argConfig: { password: { toBody: true }, old_password: { toBody: true } },
  preRequest: mainApi('POST', '/v2/user/password'),
  then: {
    204: () => {},
    other: failWith('Error changing password'),
  },
  deed: () => 'password',
})
