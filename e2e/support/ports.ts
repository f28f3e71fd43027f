/** Where the app and its back end are served while the journeys run. */
export const appPort = 4173
export const gatewayPort = 4174
