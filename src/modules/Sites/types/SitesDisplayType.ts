/**
 * Offers 'map' and 'list' both as values and as a type.
 */
export const SitesDisplayType = { MAP: 'map', LIST: 'list' } as const
export type SitesDisplayType = (typeof SitesDisplayType)[keyof typeof SitesDisplayType]
