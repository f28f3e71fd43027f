import { storeText } from '@/helpers/persistence/storeText'

const key = 'unanswered'

const read = (): string[] => JSON.parse(localStorage.getItem(key) ?? '[]')
const without = (deed: string) => read().filter(other => other !== deed)
const write = (deeds: string[]) => storeText(localStorage, key, JSON.stringify(deeds))

/**
 * What the user has tried and not learnt the outcome of, where it can be done only once: a refusal
 * of the next try proves nothing, as the one before may have worked.
 */
export const unanswered = {
  has: (deed: string) => read().includes(deed),
  /** To be called when a try is sent, as the page may end before the answer. Returns what takes that. */
  follow: (deed: string) => {
    const isRepeated = unanswered.has(deed)
    write([...without(deed), deed])
    return ({ ok, status }: Response) => {
      if (ok || (status < 500 && !isRepeated)) write(without(deed))
    }
  },
  /** For the next user, who has tried nothing. */
  forget: () => localStorage.removeItem(key),
}
