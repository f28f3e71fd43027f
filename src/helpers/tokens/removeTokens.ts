export const removeTokens = () => {
  localStorage.removeItem('accessToken')
  localStorage.removeItem('accessTokenValidTill')
  localStorage.removeItem('refreshToken')
}
