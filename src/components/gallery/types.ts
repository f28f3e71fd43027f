import type { ComponentType } from 'react'

/** What an `X.gallery.tsx` exports as `gallery`; a state is a component, so it may use hooks. */
export interface GalleryEntry {
  title: string
  states: Record<string, ComponentType>
}
