/** The hosts of addresses among the settings; one that isn't set, or is a path, names none. */
export const getOrigins = (...addresses: string[]) =>
  addresses.filter(address => URL.canParse(address)).map(address => new URL(address).origin)
