/** Whether a picture lies on the web; otherwise it has an id, or there is none. */
export const isValidWebAddress = (address: string) =>
  URL.canParse(address) && ['http:', 'https:'].includes(new URL(address).protocol)
