/*
 * Pairs the schemas of the back end's answers with samples from the mock responses and hands the
 * table to `testAnswers`. Each entry is a name, then the schema, then the sample, in that order. A
 * change to a schema or to a mock that sets the two apart therefore belongs in both places.
 */
import { listOf } from '@/helpers/answers/listOf'
import { testAnswers } from '@/helpers/answers/testAnswers'
import { TokenResponse } from '@/helpers/tokens/types'
import { geographies } from '../mockResponse/geographies'
import { identityContext, migrationResult, siteCodeMatch } from '../mockResponse/identity'
import {
  createAcknowledgements,
  legalDocuments,
  privacyPolicyContent,
} from '../mockResponse/legalDocuments'
import { createNotifications } from '../mockResponse/notifications'
import { picture } from '../mockResponse/picture'
import { getServices } from '../mockResponse/services'
import { sites } from '../mockResponse/sites'
import { riverTheme } from '../mockResponse/themes'
import { registeredUserToken } from '../mockResponse/tokens'
import { userContext } from '../mockResponse/userContext'
import { GeographiesResponse } from './GeographiesResponse'
import { IdentityContext } from './Identity'
import { Images } from './ImagePayload'
import { InAppNotification } from './InAppNotification'
import { AcknowledgementsAnswer, LegalDocumentContent, LegalDocumentsAnswer } from './LegalDocument'
import { MigrationResult } from './Migration'
import { SitesAnswer } from './Site'
import { SiteCodeMatch } from './SiteCodeMatch'
import { AvailableServicesAnswer } from './SiteService'
import { Theme } from './Theme'
import { UserContext } from './UserContext'

// Samples must have the outer shape of the answer, not only of its items. Sites, services and
// legal documents are bare lists in the mocks, so they are wrapped here under the key that their
// schema reads. Images and notifications are lists in the answer itself; `InAppNotification`
// describes a single one, hence the `listOf` around it.
testAnswers({
  'ways to sign in': [IdentityContext, identityContext],
  'moved accounts': [MigrationResult, migrationResult],
  'sites with a code': [SiteCodeMatch, siteCodeMatch],
  tokens: [TokenResponse, registeredUserToken],
  geographies: [GeographiesResponse, geographies],
  sites: [SitesAnswer, { sites }],
  'the user context': [UserContext, userContext],
  'services of a site': [
    AvailableServicesAnswer,
    { availableServices: getServices('rivage-campus') },
  ],
  'the theme': [Theme, riverTheme],
  images: [Images, [picture]],
  notifications: [listOf(InAppNotification), createNotifications()],
  'legal documents': [LegalDocumentsAnswer, { documents: legalDocuments }],
  'the text of a legal document': [LegalDocumentContent, privacyPolicyContent],
  acknowledgements: [AcknowledgementsAnswer, { acknowledgements: createAcknowledgements() }],
})
