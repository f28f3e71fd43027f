import { pipe, string, transform } from 'valibot'
import { maybe } from './maybe'

const isWhole = (address: string) => /^(\/|\w+:\/\/|mailto:|tel:|sms:|$)/i.test(address)

/** Where a link leads. People write "www.menu.example", too. */
export const webAddress = maybe(
  pipe(
    string(),
    transform(address => address.trim()),
    transform(address => (isWhole(address) ? address : `https://${address}`)),
  ),
)
