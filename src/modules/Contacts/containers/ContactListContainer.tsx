import { useSelector } from 'react-redux'
import { SERVICE } from '@/helpers/modules/service'
import { checkIfServiceAvailable } from '@/modules/Core/api/checkIfServiceAvailable'
import { ContactList } from '../components/ContactList/ContactList'
import { useContacts } from './useContacts'

export const ContactListContainer = () => (
  <ContactList
    contacts={useContacts()}
    isFeedbackServiceAvailable={useSelector(() => checkIfServiceAvailable(SERVICE.FEEDBACK))}
  />
)
