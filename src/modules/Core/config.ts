export const moduleId = 'Core'

/** Stored entries of another version are ignored. */
export const coreCacheVersion = '0.3'
export const sharedCacheVersion = '0.2'
