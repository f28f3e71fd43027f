/*
 * Starts the gateway on GATEWAY_PORT, or else 3001, and prints how to sign in.
 */
import { createGateway } from './server.ts'

const { origin, sampleAccount } = await createGateway(Number(process.env.GATEWAY_PORT ?? 3001))
const { username, password } = sampleAccount
console.log(`The stand-in back end: ${origin}, sample account ${username}, ${password}`)
