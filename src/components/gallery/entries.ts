import type { GalleryEntry } from './types'

const files = import.meta.glob<GalleryEntry>('../**/*.gallery.tsx', { import: 'gallery' })

const getName = (path: string) => path.replace(/^.*\/(.+)\.gallery\.tsx$/, '$1')

/** How to load each component's states, by the component's name. */
export const entries = Object.fromEntries(
  Object.entries(files)
    .map(([path, load]) => [getName(path), load] as const)
    .sort(([name], [other]) => name.localeCompare(other)),
)
