/*
 * Gathers the contacts, the current site and the state of the feedback service for the contact
 * list.
 */
import { useSelector } from 'react-redux'
import { useSiteId } from '@/helpers/core/useSiteId'
import { SERVICE } from '@/helpers/modules/service'
import { checkIfServiceAvailable } from '@/modules/Core/api/checkIfServiceAvailable'
import { ContactList } from '../components/ContactList/ContactList'
import { useContacts } from './useContacts'

/**
 * The check for the service takes no state, but within useSelector it runs again when the store
 * changes.
 */
export const ContactListContainer = () => (
  <ContactList
    contacts={useContacts()}
    siteId={useSiteId()}
    isFeedbackServiceAvailable={useSelector(() => checkIfServiceAvailable(SERVICE.FEEDBACK))}
  />
)
