import { boolean, fallback, type InferOutput, nullish, number, object, string } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { maybe } from '@/helpers/answers/maybe'
import { text } from '@/helpers/answers/text'

const SetupOption = object({
  name: maybe(string()),
  /** Always a text: "true", "false", a name, an address, a list. Null turns the option off. */
  value: nullish(string()),
  code: maybe(string()),
})
export type SetupOption = InferOutput<typeof SetupOption>

const ServiceNavigation = object({
  /** A drawing that replaces the icon of the service type. */
  imageId: maybe(string()),
  name: text,
  isEnabled: fallback(boolean(), false),
  orderIndex: fallback(number(), 0),
})
export type ServiceNavigation = InferOutput<typeof ServiceNavigation>

/** Of a service that the site does not show: it may be there for its options alone. */
const hidden: ServiceNavigation = { name: '', isEnabled: false, orderIndex: 0 }

/** A service that the active site offers. */
const SiteService = object({
  id: string(),
  /** The service type. */
  name: string(),
  setupOptions: maybe(listOf(SetupOption)),
  navigation: fallback(ServiceNavigation, hidden),
  contentPageId: maybe(string()),
})
export type SiteService = InferOutput<typeof SiteService>

export const AvailableServicesAnswer = object({ availableServices: listOf(SiteService) })
export type AvailableServicesAnswer = InferOutput<typeof AvailableServicesAnswer>
