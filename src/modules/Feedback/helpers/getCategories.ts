/*
 * Cuts a setup option at its semicolons into names, with two fixed ones to fall back on.
 */
import { readSetupOption } from '@/helpers/modules/readSetupOption'
import type { SetupOptions } from '@/helpers/modules/withSetupOptions'

const usual = ['default category example 1', 'default category example 2']

/** What feedback can be about, as the site names it. */
export const getCategories = (options: SetupOptions) => {
  const { isActive, value } = readSetupOption('categories', options)
  const names = (isActive && value ? value : '').split(';').map(name => name.trim())
  // ' ; ;' gives three empty names, which are all dropped, so the usual ones are returned.
  const categories = names.filter(Boolean)
  return categories.length ? categories : usual
}
