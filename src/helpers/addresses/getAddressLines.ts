import type { PostalAddress } from './PostalAddress'

const isPresent = (text?: string): text is string => !!text

/** A postal address as people write it, one line after another. */
export const getAddressLines = (address?: PostalAddress | null) => {
  if (!address) return []
  const { line1, line2, line3, city, postalCode, stateOrProvince, country } = address
  const place = [city, postalCode].filter(isPresent).join(', ')
  return [line1, line2, line3, place, stateOrProvince, country].filter(isPresent)
}
