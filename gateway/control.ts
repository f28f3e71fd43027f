/*
 * Turns a request such as "PUT clock" into one action on a world, and returns its result, or an
 * empty object if it has none. The body is parsed once, before the action is looked up, and the
 * actions that need one share it. They change the world in place, so the next call that reads it
 * sees the change.
 */
import { defaultSettings } from '@/helpers/settings/defaultSettings'
import { Fault } from './Fault.ts'
import { isCall } from './findRoute.ts'
import type { OrderStatus } from './orderStatus.ts'
import type { Script } from './scripts.ts'
import { createUser, type UserOptions } from './users.ts'
import { usualPayments, type World } from './world.ts'

const addScript = (world: World, script: Script) => {
  if (script.call !== '*' && !isCall(script.call)) throw new Fault(`No route is ${script.call}`)
  world.scripts.push(script)
}

const addUser = (world: World, options: UserOptions) => {
  const user = createUser(options)
  world.users.push(user)
  return user
}

export interface OrderChange {
  status: OrderStatus
  /** As before, unless it says so. */
  isPaid?: boolean
  /** The latest order, unless it names another one. */
  trackingId?: string
}

/**
 * Without a trackingId, each order is compared with its own, so the first one in the list wins;
 * those in user.orders come before those in shopOrders. An unknown contactId leaves the list empty
 * and ends in the same fault as an unknown order.
 */
const changeOrder = (
  { users }: World,
  { contactId, trackingId, ...change }: OrderChange & { contactId: string },
) => {
  const user = users.find(({ context }) => context.contactId === contactId)
  const orders = [...(user?.orders ?? []), ...(user?.shopOrders ?? [])]
  const order = orders.find(other => other.trackingId === (trackingId ?? other.trackingId))
  if (!order) throw new Fault('There is no such order')
  // It counts at once.
  Object.assign(order, { ...change, placedAt: undefined, confirmedAt: undefined, isTold: false })
}

/**
 * All names are checked before the first is assigned, so one unknown setting leaves the others
 * unchanged, too.
 */
const changeSettings = (world: World, settings: World['settings']) => {
  const unknown = Object.keys(settings).filter(name => !(name in defaultSettings))
  if (unknown.length > 0) throw new Fault(`No setting is ${unknown}`)
  Object.assign(world.settings, settings)
}

/** How tests read and change a world. The faults are those of all worlds. */
export const control = (
  worlds: Map<string, World>,
  world: World,
  request: string,
  text: string,
) => {
  const body = text && JSON.parse(text)
  const actions: Record<string, () => unknown> = {
    'GET calls': () => world.calls,
    'GET users': () => world.users,
    'GET mails': () => world.mails,
    'GET faults': () => [...worlds.values()].flatMap(({ faults }) => faults),
    'PUT settings': () => changeSettings(world, body),
    'PUT tokens': () => {
      world.tokenLifetime = body.lifetime
    },
    'PUT clock': () => {
      world.clockOffset = body.offset
    },
    'PUT kitchen': () => {
      // Fields that the body leaves out keep their values here, whereas payments start again from
      // the usual ones.
      Object.assign(world.kitchen, body)
      world.kitchenChangedAt = Date.now()
    },
    'PUT payments': () => {
      world.payments = { ...usualPayments, ...body }
    },
    'PUT order': () => changeOrder(world, body),
    'POST users': () => addUser(world, body),
    'POST scripts': () => addScript(world, body),
    // Whoever looks at the result has to see that of the late calls, too.
    'DELETE scripts': () => {
      world.scripts = []
      // splice empties the list while handing its promises over, so each late call is awaited
      // once.
      return Promise.all(world.lateCalls.splice(0))
    },
    'DELETE world': () => worlds.delete(world.name),
  }
  // hasOwn keeps inherited names such as "toString" from counting as actions.
  const action = Object.hasOwn(actions, request) && actions[request]
  if (!action) throw new Fault(`Try one of: ${Object.keys(actions).join(', ')}`, 404)
  return action() ?? {}
}
