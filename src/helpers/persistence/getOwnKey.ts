const prefix = 'own_'

/** Where the device keeps what the user has done in a module, apart from what the back end has said. */
export const getOwnKey = (moduleId: string) => prefix + moduleId

/** The module whose key it is; absent for all other keys. */
export const readOwnKey = (key: string) =>
  key.startsWith(prefix) ? key.slice(prefix.length) : undefined
