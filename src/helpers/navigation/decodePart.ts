/**
 * Decodes one part of an address; a malformed one stays as it is. The router hands over paths
 * in which "%2F" and its like are still encoded.
 */
export const decodePart = (part: string) => {
  try {
    return decodeURIComponent(part)
  } catch {
    return part
  }
}
