/** An address as logs and reports may hold it: its query can name users and carry keys. */
export const withoutQuery = (address: string) => address.replace(/[?#].*$/s, '')
