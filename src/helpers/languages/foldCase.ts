/** For a search: whatever the case, and with one letter for the "i" of all languages. */
export const foldCase = (text: string) =>
  text
    .toLowerCase()
    .replace(/i\u0307|ı/g, 'i')
    // Signs that only keep a date on one line.
    .replaceAll('\u2060', '')
