import type { Settings } from '@/helpers/settings/defaultSettings'
import type { OrderStatus } from './orderStatus.ts'
import type { Reply } from './Reply.ts'
import { otherUsers, sampleUser } from './sampleUsers.ts'
import type { Script } from './scripts.ts'
import type { User } from './users.ts'

/** A call as it came in, and what it got. */
export interface RecordedCall {
  /** As its route names it: "GET /v3/legaldocuments/:id". */
  call: string
  url: string
  query: Record<string, string>
  headers: Record<string, string>
  body?: unknown
  /** Absent while the answer is on its way, and when the connection was cut. */
  status?: number
  startedAt: number
  endedAt?: number
}

export interface Mail {
  to: string
  subject: string
  text: string
  /** What the reader is meant to open. */
  link?: string
}

/** What the restaurants can't do any more. */
export interface Kitchen {
  /** Names of dishes and options. */
  soldOut: string[]
  /** Such as "12:15". */
  fullTimes: string[]
  /** Orders are turned down. */
  isRefusing: boolean
}

/** How the payment service deals with orders. */
export interface Payments {
  /** What an order is called from then on when its payment page was opened; nothing changes it else. */
  openStatus?: OrderStatus
  /** The same when somebody has cancelled the payment. */
  cancelledStatus?: OrderStatus
  /** Once its payment page was opened, an order takes no new draft. */
  isLocked: boolean
  /** For so many milliseconds, a payment is "Payment Processing". */
  checkingTime: number
}

/** Everything that the back end knows under one host name: tests with names of their own never meet. */
export interface World {
  name: string
  users: User[]
  calls: RecordedCall[]
  /** What callers did wrong. */
  faults: { world: string; call: string; reason: string }[]
  scripts: Script[]
  /** Calls that were given up, and will be carried out all the same. */
  lateCalls: Promise<unknown>[]
  /** The last one that each address gave by itself. */
  answers: Map<string, Reply>
  mails: Mail[]
  /** Laid over those of the build when the index page is served. */
  settings: Partial<Settings>
  /** How many seconds a new access token lives. */
  tokenLifetime: number
  /** How many milliseconds the back end's clock is ahead. */
  clockOffset: number
  /** When each refresh token was used first. */
  refreshedAt: Map<string, number>
  kitchen: Kitchen
  /** From when on food can be had, as it was last said. */
  pickupStart?: number
  /** When the kitchen changed the last time. */
  kitchenChangedAt?: number
  payments: Payments
}

export const usualPayments: Payments = { isLocked: false, checkingTime: 1500 }

export const createWorld = (name: string): World => ({
  name,
  users: structuredClone([sampleUser, ...Object.values(otherUsers)]),
  calls: [],
  faults: [],
  scripts: [],
  lateCalls: [],
  answers: new Map(),
  mails: [],
  settings: {},
  tokenLifetime: 3600,
  clockOffset: 0,
  refreshedAt: new Map(),
  kitchen: { soldOut: [], fullTimes: [], isRefusing: false },
  payments: usualPayments,
})

export const getNow = ({ clockOffset }: World) => Date.now() + clockOffset

export const findUser = ({ users }: World, username: string) =>
  users.find(({ context }) => context.email.toLowerCase() === username.trim().toLowerCase())
