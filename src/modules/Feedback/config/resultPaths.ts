import { pagePaths } from '../config'

/** Where the module's own forms lead. */
export const resultPaths = { successPath: pagePaths.Success, failurePath: pagePaths.Failure }
