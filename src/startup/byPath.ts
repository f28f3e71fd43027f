import { toPartPath } from './toPartPath'

/** Keys the files by their paths below the modules' folder. */
export const byPath = <File>(files: Record<string, File>) =>
  new Map(Object.entries(files).map(([path, file]) => [toPartPath(path), file]))
