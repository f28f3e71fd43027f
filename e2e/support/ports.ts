/**
 * Where the app and its back end are served while the journeys run. With `JOURNEYS_PORT`, and `DIST`
 * for the folder of a build, several people can run them on one machine.
 */
export const appPort = Number(process.env.JOURNEYS_PORT ?? 4173)
export const gatewayPort = appPort + 1
