import type { Page } from '@playwright/test'

/** What there is to do with a cart, and what has to be true of it whatever was done. */
export interface Walk {
  /** Where it begins. */
  path: string
  /** Kinds of things that are pressed or chosen, by their names: each kind as often as any other. */
  controls: RegExp[]
  /** What people usually do one after the other: without them, hardly anybody would get to an order. */
  habits: RegExp[][]
  /** The calls whose answers come late, get lost or fail. */
  calls: string[]
  /** Opens the cart, once all is quiet, and fails where something disagrees. */
  check: (page: Page) => Promise<void>
}
