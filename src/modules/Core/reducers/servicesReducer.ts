import type { CoreAction } from '../types/CoreAction'
import type { CoreState } from '../types/CoreState'
import type { SetupOption, SiteService } from '../types/SiteService'

// A value of null means "off", and a missing one doesn't: each stays what it is.
const trimOption = (option: SetupOption): SetupOption => ({
  ...option,
  code: option.code?.trim(),
  value: option.value?.trim() ?? option.value,
})

const normalise = ({ id, name, navigation, setupOptions, contentPageId }: SiteService) => ({
  id,
  name,
  navigation,
  setupOptions: setupOptions?.map(trimOption).filter(({ code }) => code),
  contentPageId,
})

/** What the active site offers, and the sites that visitors may choose from. */
export const servicesReducer = (state: CoreState, action: CoreAction): CoreState => {
  switch (action.type) {
    case 'AVAILABLE_SERVICES_DEFINED':
      return { ...state, services: { list: action.services.map(normalise) } }
    case 'FETCHING_AVAILABLE_SITES_FINISHED':
      return { ...state, sites: { list: action.sites } }
    default:
      return state
  }
}
