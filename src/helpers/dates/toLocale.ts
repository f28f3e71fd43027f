/** The locale of a language of the app. The one that shows label keys has none of its own. */
export const toLocale = (languageCode: string) => (languageCode === 'keys' ? 'en-US' : languageCode)
