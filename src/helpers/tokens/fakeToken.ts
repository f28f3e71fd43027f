/** For tests: an access token that runs out after some seconds, with other claims where they matter. */
export const fakeToken = (secondsLeft: number, claims = {}) => {
  const exp = Math.floor(Date.now() / 1000) + secondsLeft
  return ['header', btoa(JSON.stringify({ exp, ...claims })), 'signature'].join('.')
}
