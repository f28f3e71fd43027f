/** Reads an address, if it is one. `URL.canParse` came late to phones. */
export const parseUrl = (address: string, base?: URL) => {
  try {
    return new URL(address, base)
  } catch {
    return undefined
  }
}
