/** Some answers without a refresh token have left the text "undefined" behind. */
export const getRefreshToken = () => {
  const token = localStorage.getItem('refreshToken')
  return token === 'undefined' ? null : token || null
}
