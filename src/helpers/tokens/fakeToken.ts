const encode = (claims: object) =>
  btoa(String.fromCharCode(...new TextEncoder().encode(JSON.stringify(claims))))
    .replaceAll('+', '-')
    .replaceAll('/', '_')
    .replaceAll('=', '')

/** For tests and canned data: an access token that runs out after some seconds. */
export const fakeToken = (secondsLeft: number, claims = {}) => {
  const exp = Math.floor(Date.now() / 1000) + secondsLeft
  return ['header', encode({ exp, ...claims }), 'signature'].join('.')
}
