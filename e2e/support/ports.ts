/** Where the app and its back end are served while the journeys run. */
export const appPort = Number(process.env.JOURNEYS_PORT ?? 4173)
export const gatewayPort = appPort + 1
