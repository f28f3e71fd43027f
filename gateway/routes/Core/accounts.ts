/*
 * Lets people register, come in as a guest, and turn a guest into a registered user. All of it
 * works on the list of users in the world: the first two add a user, the last one changes the
 * guest in place. An e-mail address that already has a user is refused with a 400.
 */
import { campus } from '@/modules/Core/mockResponse/sites'
import { reply } from '../../Reply.ts'
import { route } from '../../route.ts'
import { createTokens } from '../../tokens.ts'
import { createUser, newcomer } from '../../users.ts'
import { findUser } from '../../world.ts'

const person = { email: String, firstName: String, lastName: String, password: String }

const isTaken = { Message: 'There is already an account with this e-mail address.' }

export const routes = [
  route('GET /v3/registrations/email-exists', {
    query: { email: String },
    answer: ({ world, query }) => {
      const user = findUser(world, query.email)
      // The status alone is the answer. An old account is treated here as if there were none.
      return user && !user.isOldAccount ? {} : reply(404)
    },
  }),

  route('POST /v4/registrations/users', {
    body: person,
    // The password is split off, so that it doesn't end up in the context with the name and
    // address.
    answer: ({ world, body: { password, ...context } }) => {
      if (findUser(world, context.email)) return reply(400, isTaken)
      world.users.push(
        createUser({
          context: { ...newcomer, ...context },
          password,
          siteIds: [],
          acknowledgements: [],
        }),
      )
      return reply(202)
    },
  }),

  route('POST /v3/registrations/guestusers', {
    body: { 'contractId?': String, 'siteId?': String },
    answer: ({ world }) => {
      // A guest has no e-mail address or password, and gets tokens right away instead of having to
      // sign in.
      const guest = createUser({
        context: { firstName: 'Guest', lastName: '', mobile: '' },
        role: 'Guest',
        siteIds: [campus.id],
        acknowledgements: [],
      })
      world.users.push(guest)
      return createTokens(world, guest)
    },
  }),

  route('POST /v2/user/guesttoregisteruser', {
    token: true,
    body: { ...person, 'siteId?': String, 'contractId?': String },
    answer: ({ world, user, body: { email, firstName, lastName, password } }) => {
      if (findUser(world, email)) return reply(400, isTaken)
      // Changes the same user object, so the sites and acknowledgements of the guest are kept.
      Object.assign(user.context, { email, firstName, lastName })
      Object.assign(user, { password, role: 'Consumer App User' })
      return reply(202)
    },
  }),
]
