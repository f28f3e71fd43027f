/** No line ends within "02-01-2027" or a Chinese word, as it may after any hyphen or sign. */
export const holdTogether = (text: string) => text.replace(/[-\p{Script=Han}](?=\S)/gu, '$&\u2060')
