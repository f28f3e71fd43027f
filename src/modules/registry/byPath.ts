import { type OnDemand, onDemand } from '@/helpers/modules/onDemand'

/** Keys the files by their paths below the modules' folder, such as "./Faq/config". */
export const byPath = <File>(files: Record<string, File>): Map<string, File> =>
  new Map(Object.entries(files).map(([path, file]) => [path.replace(/^\.|\.tsx?$/g, ''), file]))

export const byPathOnDemand = <Value>(
  files: Record<string, () => Promise<{ default: Value }>>,
): Map<string, OnDemand<Value>> =>
  new Map([...byPath(files)].map(([path, load]) => [path, onDemand(load)]))
