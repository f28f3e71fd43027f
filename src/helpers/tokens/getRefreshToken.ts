/** Whoever stores a token that is missing leaves the text "undefined". */
export const getRefreshToken = () => {
  const token = localStorage.getItem('refreshToken')
  return token === 'undefined' ? null : token || null
}
