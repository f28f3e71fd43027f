/** Earlier versions stored the text "undefined" when an answer had no refresh token. */
export const getRefreshToken = () => {
  const token = localStorage.getItem('refreshToken')
  return token === 'undefined' ? null : token || null
}
