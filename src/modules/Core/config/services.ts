import { fallback, nullable, object, parse, string } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { parseSetting } from '@/helpers/settings/parseSetting'
import { settings } from '@/helpers/settings/settings'
import { AvailableServicesAnswer } from '../types/SiteService'

const ServicesSetting = object({
  /** The names of the only services that this build shows. */
  serviceConfiguration: fallback(nullable(listOf(string())), null),
  /** Those that it adds where a site lacks them, as far as it shows them. */
  defaultServices: fallback(AvailableServicesAnswer.entries.availableServices, []),
})

const setting = Object(parseSetting(settings.SERVICES))

export const { serviceConfiguration, defaultServices } = parse(ServicesSetting, setting)
