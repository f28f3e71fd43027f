/** Starts a mail, to nobody when the address is empty. */
export const getMailLink = (address: string, texts: { subject?: string; body?: string } = {}) => {
  const recipient = encodeURIComponent(address).replace('%40', '@')
  const query = Object.entries(texts).map(([name, text]) => `${name}=${encodeURIComponent(text)}`)
  return `mailto:${recipient}${query.length ? '?' : ''}${query.join('&')}`
}
