/*
 * Picks the text for a service: the name from the site's navigation for the listed types,
 * otherwise the label of its type.
 */
import { capitalize } from '@/helpers/languages/capitalize'
import { runtimeKey } from '@/helpers/languages/runtimeKey'
import type { Label } from '@/helpers/languages/types'
import { SERVICE } from '@/helpers/modules/service'
import { serviceTypes } from '@/helpers/modules/serviceTypes'
import type { NavService } from './NavService'

/**
 * A type's label could not tell two content pages apart.
 */
const namedBySite: SERVICE[] = [SERVICE.CONTENT_PAGE, SERVICE.EXTERNAL_WEBSITE]

export const getServiceLabel = ({ name, navigation }: NavService, label: Label) =>
  namedBySite.includes(name)
    ? label(runtimeKey(navigation.name))
    : label(serviceTypes[name].label, capitalize)
