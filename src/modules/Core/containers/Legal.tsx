/*
 * Routes an address to one legal document, or to the error page for anything else. The type in the
 * path is looked up first, so the container below it gets a known type.
 */
import { Route, Switch } from 'wouter'
import { APP_ERRORS } from '@/helpers/errors/appErrors'
import { type LegalDocType, legalDocType } from '@/helpers/legal/legalDocType'
import { getOwn } from '@/helpers/records/getOwn'
import { pagePaths } from '../config/pagePaths'
import { GenericErrorPage } from '../context/GenericErrorPage'
import { LegalDocPageContainer } from './LegalDocPageContainer'

const notFound = <GenericErrorPage errors={[APP_ERRORS.NOT_FOUND]} />

/** The pages of the service of the legal documents. */
const Legal = () => (
  <Switch>
    <Route path={pagePaths.LegalDoc}>
      {({ document_type, version }) => {
        // An own key is required, so a path such as /legal/constructor/current does not pick up an
        // inherited property.
        const type = getOwn<LegalDocType>(legalDocType, document_type)
        return type ? <LegalDocPageContainer type={type} version={version} /> : notFound
      }}
    </Route>
    <Route>{notFound}</Route>
  </Switch>
)

export default Legal
