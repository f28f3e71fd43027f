const isWhole = (address: string) => /^(\/|\w+:\/\/|mailto:|tel:|sms:|$)/i.test(address)

/** Where a link leads. People write "www.menu.example", too. */
export const completeAddress = (written: string) => {
  const address = written.trim()
  return isWhole(address) ? address : `https://${address}`
}
