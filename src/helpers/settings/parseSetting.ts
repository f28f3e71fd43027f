/** What a setting says in JSON. One that is no JSON counts as not set. */
export const parseSetting = (text: string): unknown => {
  try {
    return text && JSON.parse(text)
  } catch (error) {
    console.error('A setting is no JSON', error)
  }
}
