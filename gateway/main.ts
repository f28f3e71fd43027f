import { createGateway } from './server.ts'

const { origin } = await createGateway(Number(process.env.GATEWAY_PORT ?? 3001))
console.log(`The stand-in back end listens at ${origin}`)
