/*
 * Serves the contacts module's pages: the list, the contact form and the two outcomes of
 * submitting it. The list route combines the contacts in the Redux store with the current site and
 * the availability of the feedback service, while the other routes render their components
 * directly. The reducer is attached by the wrapper around the default export.
 */
import { useSelector } from 'react-redux'
import { Route } from 'wouter'
import { useSiteId } from '@/helpers/core/useSiteId'
import { SERVICE } from '@/helpers/modules/service'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withReducer } from '@/helpers/persistence/withReducer'
import { useKnownOfSite } from '@/helpers/siteItems/useKnownOfSite'
import type { RootState } from '@/helpers/store/types'
import { checkIfServiceAvailable } from '@/modules/Core/api/checkIfServiceAvailable'
import { ContactForm } from '../components/ContactForm/ContactForm'
import { ContactList } from '../components/ContactList/ContactList'
import { FormSubmissionFailure } from '../components/FormSubmissionFailure/FormSubmissionFailure'
import { FormSubmissionSuccess } from '../components/FormSubmissionSuccess/FormSubmissionSuccess'
import { modulePath, pagePaths } from '../config'
import { contactsReducer, getAll, keptFields } from '../slice'

/**
 * Hands over the request together with the whole record by site, not one site's list. The optional
 * chaining gives undefined while the slice is absent.
 */
const useContacts = () =>
  useKnownOfSite(
    getAll,
    useSelector(({ Contacts }: RootState) => Contacts?.contacts),
  )

const ContactListContainer = () => (
  <ContactList
    contacts={useContacts()}
    siteId={useSiteId()}
    isFeedbackServiceAvailable={useSelector(() => checkIfServiceAvailable(SERVICE.FEEDBACK))}
  />
)

const ContactsRouter = () => (
  <ModuleRoutes modulePath={modulePath}>
    <Route path={pagePaths.FormSubmissionSuccess} component={FormSubmissionSuccess} />
    <Route path={pagePaths.FormSubmissionFailure} component={FormSubmissionFailure} />
    <Route path={pagePaths.ContactForm} component={ContactForm} />
    <Route path={pagePaths.Module} component={ContactListContainer} />
  </ModuleRoutes>
)

/**
 * The name has to match the key that the selector above reads from the state.
 */
export default withReducer('Contacts', contactsReducer, keptFields)(ContactsRouter)
