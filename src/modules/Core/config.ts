export const moduleId = 'Core'

/** Kept answers of another version are ignored. */
export const coreCacheVersion = '0.3'
export const sharedCacheVersion = '0.2'
