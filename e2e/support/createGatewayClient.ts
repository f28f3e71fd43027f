import type { Settings } from '@/helpers/settings/defaultSettings'
import type { OrderChange } from '../../gateway/control.ts'
import type { Script } from '../../gateway/scripts.ts'
import type { User, UserOptions } from '../../gateway/users.ts'
import type { Kitchen, Mail, Payments, RecordedCall, World } from '../../gateway/world.ts'

/** What a test tells the stand-in back end, and asks of it, about the world of one host name. */
export const createGatewayClient = (origin: string, hostName: string) => {
  const ask = async <Answer>(method: string, name: string, body?: object): Promise<Answer> => {
    const response = await fetch(`${origin}/_gateway/${name}`, {
      method,
      headers: { 'x-forwarded-host': hostName },
      body: JSON.stringify(body),
    })
    const answer = await response.json()
    if (!response.ok) throw new Error(answer.fault)
    return answer
  }

  return {
    /** Begins anew, with the sample accounts. */
    reset: () => ask('DELETE', 'world'),
    /** Adds an account that differs from the sample one in what `options` say. */
    addUser: (options: UserOptions = {}) => ask<User>('POST', 'users', options),
    /** What has become of an account. */
    getUser: async ({ context }: User) => {
      const users = await ask<User[]>('GET', 'users')
      const user = users.find(({ context: { contactId } }) => contactId === context.contactId)
      if (!user) throw new Error(`Nobody is ${context.email}`)
      return user
    },
    /** Decides about the next call of a kind, or the next few. */
    script: (script: Script) => ask('POST', 'scripts', script),
    clearScripts: () => ask('DELETE', 'scripts'),
    /** The calls so far, in the order in which they came in; only those of one route, when it is named. */
    getCalls: async (call?: string) => {
      const calls = await ask<RecordedCall[]>('GET', 'calls')
      return calls.filter(candidate => !call || candidate.call === call)
    },
    getMails: () => ask<Mail[]>('GET', 'mails'),
    /** What was wrong with calls. */
    getFaults: async () => {
      const faults = await ask<World['faults']>('GET', 'faults')
      return faults.filter(({ world }) => world === hostName)
    },
    /** In seconds, for the tokens that are handed out from now on. */
    setTokenLifetime: (lifetime: number) => ask('PUT', 'tokens', { lifetime }),
    /** Puts the back end's clock ahead by so many milliseconds. */
    setClock: (offset: number) => ask('PUT', 'clock', { offset }),
    /** What restaurants have run out of from now on. */
    changeKitchen: (kitchen: Partial<Kitchen>) => ask('PUT', 'kitchen', kitchen),
    /** What becomes of payments from now on; what it leaves out is as usual. */
    changePayments: (payments: Partial<Payments>) => ask('PUT', 'payments', payments),
    /** What has become of an order, of either cart. */
    changeOrder: ({ context: { contactId } }: User, change: OrderChange) =>
      ask('PUT', 'order', { contactId, ...change }),
    /** Before the first visit: after it, the device keeps the page that it has until all are closed. */
    setSettings: (settings: Partial<Settings>) => ask('PUT', 'settings', settings),
  }
}

export type GatewayClient = ReturnType<typeof createGatewayClient>
