/*
 * Creates the accounts that exist from the start: one for general use, and others that each show a
 * special case. Each passes to `createUser` what sets it apart, once, when the module loads. Where
 * contexts are combined the later part wins, so `person` has to follow `newcomer`, and a null site
 * has to follow `person`.
 */
import { IdentityProvider } from '@/helpers/constants/IdentityProvider'
import { camp, campus, hospital } from '@/modules/Core/mockResponse/sites'
import { userContext } from '@/modules/Core/mockResponse/userContext'
import { createPlacedOrders } from '@/modules/Order/mockResponse/orders'
import { createUser, newcomer } from './users.ts'

/**
 * The email is made from the first name in lower case, so two people with the same first name need
 * different domains to be told apart by it. The result is just a part of a context.
 */
const person = (firstName: string, lastName: string, domain = 'rivage.example') => ({
  firstName,
  lastName,
  email: `${firstName.toLowerCase()}@${domain}`,
})

/** The one to begin with: has a contract and sites, has read the legal documents, and eats here. */
export const sampleUser = createUser({
  context: userContext,
  orders: createPlacedOrders().map(order => ({ ...order, siteId: campus.id, trackingId: '' })),
})

/** The other accounts, by what is special about them. */
export const otherUsers = {
  'May choose between two sites': createUser({
    context: person('Tom', 'Okafor'),
    siteIds: [campus.id, hospital.id],
  }),
  'Orders from the shop of a camp': createUser({
    context: person('Kirra', 'Walsh', 'tarrin.example'),
    siteId: camp.id,
  }),
  'Has not chosen a site': createUser({
    context: { ...person('Ines', 'Duarte'), site: null, theme: null },
  }),
  'Belongs to no contract': createUser({
    context: { ...newcomer, ...person('Noah', 'Lindgren') },
    siteIds: [],
  }),
  'Has not acknowledged the legal documents': createUser({
    context: person('Lukas', 'Brandt'),
    acknowledgements: [],
  }),
  'Signs in through an identity provider': createUser({
    context: person('Priya', 'Raman', 'nelts.example'),
    provider: IdentityProvider.NELTS,
  }),
  'Has an old account, to be moved': createUser({
    context: { ...newcomer, ...person('Joris', 'Maes', 'zarn.example') },
    isOldAccount: true,
  }),
  'Has an old account with a weak password': createUser({
    context: { ...newcomer, ...person('Marta', 'Kowalska', 'zarn.example') },
    password: 'summer',
    isOldAccount: true,
  }),
}
