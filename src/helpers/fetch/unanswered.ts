import { storeText } from '@/helpers/persistence/storeText'

/** When each was last tried. */
type Deeds = Record<string, number>

const key = 'unanswered'

/** Those for which the device has no room. They last as long as the page. */
let unkept: Deeds = {}

const read = (): Deeds => ({ ...unkept, ...JSON.parse(localStorage.getItem(key) ?? '{}') })

const write = (deeds: Deeds) => {
  unkept = storeText(localStorage, key, JSON.stringify(deeds)) ? {} : deeds
}

const settle = (deed: string) => {
  const { [deed]: _, ...others } = read()
  write(others)
}

/**
 * What the user has tried and not learnt the outcome of, where it can be done only once: a refusal
 * of the next try proves nothing, as the one before may have worked.
 */
export const unanswered = {
  has: (deed: string) => Object.hasOwn(read(), deed),
  /** To be called when a try is sent, as the page may end before the answer. Returns what takes that. */
  follow: (deed: string) => {
    const isRepeated = unanswered.has(deed)
    write({ ...read(), [deed]: Date.now() })
    return ({ ok, status }: Response) => {
      if (ok || (status < 500 && !isRepeated)) settle(deed)
    }
  },
  /** For one that shows no effect: unless it may still do so, it has never arrived. */
  giveUp: (deed: string, longestDelay: number) => {
    const { [deed]: triedAt = Date.now() } = read()
    if (Date.now() - triedAt > longestDelay) settle(deed)
  },
  /** For the next user, who has tried nothing. */
  forget: () => {
    unkept = {}
    localStorage.removeItem(key)
  },
}
