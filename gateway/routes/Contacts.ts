/*
 * Answers with the contacts of one of three sites, and with an empty list for any other.
 */
import {
  campContacts,
  campusContacts,
  hospitalContacts,
} from '@/modules/Contacts/mockResponse/contacts'
import { camp, campus, hospital } from '@/modules/Core/mockResponse/sites'
import { route } from '../route.ts'

/**
 * A further site needs an entry here to have contacts.
 */
const contacts = new Map([
  [campus.id, campusContacts],
  [hospital.id, hospitalContacts],
  [camp.id, campContacts],
])

export const routes = [
  route('GET /v2/site/contacts', {
    token: true,
    query: { siteId: String },
    answer: ({ query }) => ({ siteContacts: contacts.get(query.siteId) ?? [] }),
  }),
]
