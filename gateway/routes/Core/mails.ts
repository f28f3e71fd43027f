/*
 * Handles forgotten passwords and requests for support, both of which put a mail into world.mails.
 * A reset takes two calls: the first stores an id and a code on the user and mails them in a link,
 * the second finds the user by that id, compares the code and sets the new password.
 */
import { randomBytes, randomUUID } from 'node:crypto'
import { appSettings } from '../../apis.ts'
import { Fault } from '../../Fault.ts'
import { reply } from '../../Reply.ts'
import { route } from '../../route.ts'
import { findUser } from '../../world.ts'

declare module '../../users.ts' {
  interface User {
    /** What the last mail for a forgotten password carried. */
    reset?: { id: string; code: string }
  }
}

/**
 * Insists on the exact form that encodeURIComponent gives: "ab%2F" becomes "ab/", but a raw "ab/"
 * would encode to "ab%2F", differs from the input and throws.
 */
const decode = (text: string) => {
  const decoded = decodeURIComponent(text)
  if (encodeURIComponent(decoded) !== text) throw new Fault(`${text} is not percent-encoded`)
  return decoded
}

export const routes = [
  route('POST /v1/account/password/send-reset-email', {
    api: 'accounts',
    body: { email: String, code: String },
    answer: ({ world, origin, body }) => {
      const user = findUser(world, body.email)
      // Nobody learns here whose address is known.
      if (!user) return reply(202)
      // The ending "/+=" gives each code characters that need percent-encoding, so a client that
      // forgets to encode fails in decode. A further request replaces the reset, and the older
      // link stops working.
      const reset = { id: randomUUID(), code: `${randomBytes(4).toString('hex')}/+=` }
      user.reset = reset
      world.mails.push({
        to: user.context.email,
        subject: `Your new password for ${body.code}`,
        text: 'Open this link to choose a new password.',
        link: `${origin}/access/password_reset/${reset.id}?code=${encodeURIComponent(reset.code)}`,
      })
      return reply(202)
    },
  }),

  route('PUT /v1/account/password/reset', {
    api: 'accounts',
    body: { id: String, securityCode: String, password: String, code: String },
    answer: ({ world, body }) => {
      const id = decode(body.id)
      const user = world.users.find(({ reset }) => reset?.id === id)
      // Without a matching user the left side is undefined, which equals no decoded text, so an
      // unknown id and a wrong code get the same 400.
      if (user?.reset?.code !== decode(body.securityCode)) return reply(400)
      // Dropping the reset makes the link work only once.
      Object.assign(user, { password: body.password, reset: undefined })
      return reply(202)
    },
  }),

  route('POST /v1/support/email', {
    withoutKey: true,
    body: { fullName: String, email: String, 'village?': String, 'employer?': String },
    answer: ({ world, body }) => {
      const text = Object.entries(body).map(([name, value]) => `${name}: ${value}`)
      world.mails.push({
        to: appSettings.SUPPORT_EMAIL ?? '',
        subject: 'Trouble logging in',
        text: text.join('\n'),
      })
      return reply(202)
    },
  }),
]
