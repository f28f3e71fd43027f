export const moduleId = 'Core'

/** Stored entries of another version are ignored. */
export const coreCacheVersion = '0.3'
export const sharedCacheVersion = '0.2'

/** What became of a call, and what was typed on the way in, belong to one visit. */
export const neverRestored = ['errors', 'forgottenMail', 'identity']
