import { forThisUser } from '@/helpers/tokens/forThisUser'

/** By slice: ends when the storage has told what the user has done, or is given up. */
const awaited = new Map<string, Promise<void>>()
const followers = new Set<() => void>()

const tell = () => {
  for (const follow of followers) follow()
}

/**
 * Whether it is known yet what the user has done, such as their cart. A slow storage keeps no page
 * waiting: but until it has answered, nothing of it counts as empty, and nothing is ordered or paid.
 */
export const ownState = {
  isKnown: (id: string) => !awaited.has(id),
  /** Of these slices, or of all. Whoever has left meanwhile waits for ever. */
  untilKnown: (...ids: string[]) =>
    forThisUser(
      Promise.all((ids.length > 0 ? ids : [...awaited.keys()]).map(id => awaited.get(id))),
    ),
  await: (id: string, end: Promise<void>) => {
    awaited.set(id, end)
    tell()
  },
  settle: (id: string) => {
    awaited.delete(id)
    tell()
  },
  forget: () => {
    awaited.clear()
    tell()
  },
  follow: (follower: () => void) => {
    followers.add(follower)
    return () => followers.delete(follower)
  },
}
