const isWhole = (address: string) => /^(\/|\w+:\/\/|mailto:|tel:|sms:|$)/i.test(address)

/** Where a link leads. People write "www.menu.example", too. */
export const completeAddress = (address: string) =>
  isWhole(address) ? address : `https://${address}`
