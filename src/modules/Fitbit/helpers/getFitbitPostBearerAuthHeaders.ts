/**
 * Builds the headers for calls in a linked account's name, form-encoded like the body of
 * callFitbit.
 */
export const getFitbitPostBearerAuthHeaders = (accessToken: string) => ({
  'Content-Type': 'application/x-www-form-urlencoded',
  authorization: `Bearer ${accessToken}`,
})
