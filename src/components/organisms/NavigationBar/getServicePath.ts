import { completeAddress } from '@/helpers/links/completeAddress'
import { readSetupOptionFromList } from '@/helpers/modules/readSetupOption'
import { SERVICE } from '@/helpers/modules/service'
import { serviceTypes } from '@/helpers/modules/serviceTypes'
import type { NavService } from './NavService'

/** The address that the site gave the service, or the page of the app. */
export const getServicePath = ({ name, navigation, setupOptions }: NavService) => {
  const { path } = serviceTypes[name]
  const ownPath =
    name === SERVICE.CONTENT_PAGE ? `${path}/${encodeURIComponent(navigation.name)}` : path
  const { value: address } = readSetupOptionFromList('externalUrl', setupOptions)
  return completeAddress(address ?? '') || ownPath
}
