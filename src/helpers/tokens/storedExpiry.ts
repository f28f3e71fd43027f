const margin = 5000

/** When the stored access token runs out, in milliseconds; not a number when none is stored. */
export const getStoredExpiry = () =>
  Number.parseInt(localStorage.getItem('accessTokenValidTill') ?? '', 10)

/** Whether the stored access token still holds for as long as a call may take. */
export const hasTimeLeft = () => getStoredExpiry() - margin >= Date.now()
