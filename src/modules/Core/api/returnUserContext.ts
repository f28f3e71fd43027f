import type { AppAction, PersistLocally } from '@/helpers/store/types'
import { persistLocallyUserSpecific } from '../config/persistence'
import type { UserContext } from '../types/UserContext'

/** Takes over what the back end knows of the user. */
export const returnUserContext = (
  { allowContent, allowOffers, site, ...userContext }: UserContext,
  persistLocally: PersistLocally = persistLocallyUserSpecific,
): AppAction => ({
  type: 'USER_CONTEXT_RETURNED',
  user: {
    qrCode: userContext.qrCode,
    contactId: userContext.contactId,
    firstName: userContext.firstName,
    lastName: userContext.lastName,
    email: userContext.email,
    mobile: userContext.mobile,
    preferredLanguage: userContext.preferredLanguage,
    communicationPreferences: { allowContent, allowOffers },
    preferredLocation: userContext.preferredLocation,
    contract: userContext.contract,
    theme: userContext.theme,
  },
  context: { site },
  access: { shouldSelectSiteContext: !site },
  persistLocally,
})
