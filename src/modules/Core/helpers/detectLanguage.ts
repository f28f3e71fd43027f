/*
 * Picks a language by the device's tag first, then by the region, and ends at en-US when neither
 * matches.
 */
import { defaultLanguages, languages } from '../config/languages'

const findByDevice = (tag: string) => {
  if (tag.length !== 2) return languages.find(({ code }) => code === tag)
  // A bare "en" fits every code that starts so: the entry marked as default wins, else the first.
  const spoken = languages.filter(({ code }) => code.startsWith(tag))
  return spoken.find(language => language.default) ?? spoken[0]
}

/** The interface language for somebody who has not chosen one. */
export const detectLanguage = (deviceTag: string, geoCode: string | undefined) => {
  const language =
    findByDevice(deviceTag) ?? defaultLanguages.find(entry => entry.geoCode === geoCode)
  return language?.code ?? 'en-US'
}
