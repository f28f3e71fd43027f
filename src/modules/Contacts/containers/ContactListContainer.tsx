import { useSelector } from 'react-redux'
import { SERVICE } from '@/helpers/modules/service'
import type { RootState } from '@/helpers/store/types'
import { checkIfServiceAvailable } from '@/modules/Core/api/checkIfServiceAvailable'
import { ContactList } from '../components/ContactList/ContactList'
import { useContacts } from './useContacts'

export const ContactListContainer = () => (
  <ContactList
    contacts={useContacts()}
    siteId={useSelector(({ Core }: RootState) => Core.context.site?.id ?? '')}
    isFeedbackServiceAvailable={useSelector(() => checkIfServiceAvailable(SERVICE.FEEDBACK))}
  />
)
