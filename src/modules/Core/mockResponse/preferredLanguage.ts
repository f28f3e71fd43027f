import { languages } from '../config/languages'

const createLanguage = (languageCode: string, id: string, name: string) => ({
  id,
  name,
  displayName: name,
  systemLanguage: 1033,
  languageCode,
  lcid: 1033,
})

export const english = createLanguage(
  'en-US',
  '4bba9048-623f-4d2f-aa81-64da7fac16a4',
  'English (United States)',
)

/** The back end's record of an interface language; English when it doesn't know the code. */
export const getPreferredLanguage = (languageCode: string) => {
  const language = languages.find(({ code }) => code === languageCode && code !== 'keys')
  return language ? createLanguage(languageCode, language.backLanguageId, language.name) : english
}
