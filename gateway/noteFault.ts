/*
 * Turns whatever was thrown into a `Fault`, adds it to the world's list together with the call
 * that caused it, and hands it back.
 */
import { Fault } from './Fault.ts'
import type { Received } from './readCall.ts'
import type { World } from './world.ts'

const toFault = (error: unknown) => {
  if (error instanceof Fault) return error
  // Without this, a broken "%" sequence would count as a failure of the back end.
  if (error instanceof URIError) return new Fault('Something is not percent-encoded')
  console.error(error)
  return new Fault('The stand-in back end has failed: its console says how', 500)
}

/** Lists what the caller did wrong, and returns it for the answer. */
export const noteFault = (world: World, { method, url }: Received, error: unknown) => {
  const fault = toFault(error)
  const call = `${method} ${url.pathname}`
  world.faults.push({ world: world.name, call, reason: fault.message })
  return fault
}
