/*
 * Takes one call from route lookup to its answer, with whatever trouble a script has in store for
 * that route. If findRoute or readCall throws, nothing is recorded. Otherwise the record joins
 * world.calls before any waiting starts, and the same object gets its status and endedAt once the
 * answer is known. Until then, a reader of world.calls sees a call without them.
 */
import { setTimeout as wait } from 'node:timers/promises'
import { findRoute } from './findRoute.ts'
import { noteFault } from './noteFault.ts'
import { Reply, reply } from './Reply.ts'
import { type Received, readCall } from './readCall.ts'
import type { Route } from './route.ts'
import { takeScript } from './scripts.ts'
import { readAccessToken } from './tokens.ts'
import type { RecordedCall, World } from './world.ts'

type Content = ReturnType<typeof readCall> & { path: Record<string, string> }

const runRoute = async (
  world: World,
  route: Route,
  { url, headers }: Received,
  content: Content,
) => {
  const user = readAccessToken(world, headers.authorization?.slice('Bearer '.length) ?? '')
  if (route.token && !user) return reply(401, { Message: 'The access token is not valid.' })
  const origin = headers.origin ?? url.origin
  const answer = await route.answer({ world, user, url, origin, ...content })
  return answer instanceof Reply ? answer : reply(200, answer)
}

/** Answers a call of the app; no answer means that the connection is to be cut. */
export const answerCall = async (world: World, received: Received) => {
  const { route, path } = findRoute(received.method, received.url.pathname)
  const content = readCall(route, received)
  const url = received.url.pathname + received.url.search
  const record: RecordedCall = {
    call: route.call,
    url,
    ...content,
    headers: received.headers,
    startedAt: Date.now(),
  }
  world.calls.push(record)

  const carryOut = async () => {
    const current = await runRoute(world, route, received, { ...content, path })
    world.answers.set(url, current)
    return current
  }

  // The order of these checks decides what a mixed script does. With both late and status 503, the
  // caller gets the 503 at once, while the route still runs later and changes the world.
  const answer = async () => {
    const script = takeScript(world, route.call)
    if (script.delay) await wait(script.delay)
    if (script.late) {
      // The catch turns a failing late route into a fault, as no caller is left to hear of it.
      const lateCall = wait(script.late)
        .then(carryOut)
        .catch(error => noteFault(world, received, error))
      world.lateCalls.push(lateCall)
    }
    if (script.status) return reply(script.status, script.body)
    if (script.cut || script.late) return undefined
    const earlier = script.stale && world.answers.get(url)
    if (earlier) return earlier
    const current = await carryOut()
    // Unlike a cut, the route has run by now: its changes stay, and only the answer goes missing.
    if (script.lost) return undefined
    return script.body === undefined ? current : reply(current.status, script.body)
  }

  const given = await answer()
  record.status = given?.status
  record.endedAt = Date.now()
  return given
}
