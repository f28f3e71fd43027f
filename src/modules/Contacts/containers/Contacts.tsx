import { Route } from 'wouter'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withReducer } from '@/helpers/persistence/withReducer'
import { ContactForm } from '../components/ContactForm/ContactForm'
import { FormSubmissionFailure } from '../components/FormSubmissionFailure/FormSubmissionFailure'
import { FormSubmissionSuccess } from '../components/FormSubmissionSuccess/FormSubmissionSuccess'
import { modulePath, pagePaths } from '../config'
import { contactsReducer } from '../reducers/contactsReducer'
import { keptFields } from '../types/keptFields'
import { ContactListContainer } from './ContactListContainer'

const ContactsRouter = () => (
  <ModuleRoutes modulePath={modulePath}>
    <Route path={pagePaths.FormSubmissionSuccess} component={FormSubmissionSuccess} />
    <Route path={pagePaths.FormSubmissionFailure} component={FormSubmissionFailure} />
    <Route path={pagePaths.ContactForm} component={ContactForm} />
    <Route path={pagePaths.Module} component={ContactListContainer} />
  </ModuleRoutes>
)

export default withReducer('Contacts', contactsReducer, keptFields)(ContactsRouter)
