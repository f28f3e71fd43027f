import { isPortFree } from '../../build/isPortFree.ts'

const findPorts = async (first: number): Promise<number> => {
  const areFree = (await isPortFree(first)) && (await isPortFree(first + 1))
  return areFree ? first : findPorts(first + 2)
}

// The first process of a run decides, and all others inherit it. Runs that begin at once look in
// different places; browsers refuse some ports below these.
process.env.JOURNEYS_PORT ??= `${await findPorts(7000 + 2 * (process.pid % 1000))}`

/**
 * Where the app and its back end are served while the journeys run. Each run has a server of its own,
 * which ends with it: several can go on at once on one machine, each with its own build.
 */
export const appPort = Number(process.env.JOURNEYS_PORT)
export const gatewayPort = appPort + 1
