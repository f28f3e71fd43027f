import { getOwn } from '@/helpers/records/getOwn'
import type { SetupOption } from './SiteService'

const read = (option?: SetupOption) => ({
  /** An option is on unless it is missing or says otherwise. */
  isActive: option !== undefined && option.value !== 'false' && option.value !== null,
  value: option?.value,
  option,
})

/** Reads an option of those that `withSetupOptions` gives. */
export const readSetupOption = (name: string, options: Record<string, SetupOption>) =>
  read(getOwn(options, name.toUpperCase()))

/** Reads an option of a service, whatever the case of its name. */
export const readSetupOptionFromList = (name: string, options: SetupOption[] = []) =>
  read(options.find(option => option.name?.toUpperCase() === name.toUpperCase()))
