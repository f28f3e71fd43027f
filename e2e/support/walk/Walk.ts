import type { Page } from '@playwright/test'
import type { Random } from './createRandom.ts'

/** What there is to do with a cart, and what has to be true of it whatever was done. */
export interface Walk {
  /** Tells the back end what the walk needs. */
  prepare?: () => Promise<unknown>
  /** Where it begins. */
  path: string
  /** Kinds of things that are pressed or chosen, by their names: each kind as often as any other. */
  controls: RegExp[]
  /** What people usually do one after the other: without them, hardly anybody would get to an order. */
  habits: RegExp[][]
  /** The calls whose answers come late, get lost or fail. */
  calls: string[]
  /** Lets the kitchen run out of something, or have it again. */
  changeMenu?: (random: Random) => Promise<unknown>
  /** What it says of an order that went through, on its own page or elsewhere. */
  confirmed: string
  /** How many went through, whatever has become of them since. */
  countPlaced: () => Promise<number>
  /** Fails where the page that is open tells of an order that isn't one. */
  checkWord?: (page: Page) => Promise<void>
  /** Opens the cart, once all is quiet, and fails where something disagrees. */
  check: (page: Page) => Promise<void>
}
