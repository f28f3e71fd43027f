/*
 * Fetches the user's theme and hands it to the store.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import { Theme } from '../types/Theme'

export const getTheme = createApiAction<object, Theme>({
  argConfig: {},
  preRequest: mainApi('GET', '/v2/user/theme'),
  answer: Theme,
  then: {
    200: ({ id, name, settings }, dispatch) =>
      dispatch({ type: 'THEME_RETURNED', id, name, settings }),
    // Counts as success but dispatches nothing, so the theme in the store stays as it is. Without
    // this entry a 204 would end in `failWith`.
    204: () => {},
    other: failWith('Error fetching theme'),
  },
  mock: mockResponse.getTheme,
})
