import type { GenericSchema } from 'valibot'

type Fields<Slice> = { readonly [Name in keyof Slice]?: GenericSchema<unknown, Slice[Name]> }

/**
 * The fields of a slice that outlive the page, and how each is read when it comes back: a release
 * may expect more of them than the last one has kept. What stands nowhere is not kept.
 */
export interface KeptFields<Slice = Record<string, unknown>> {
  /** What the back end has said; gone with a new `cacheVersion`. */
  answers?: Fields<Slice>
  /** What the user has done, such as a cart. It outlives every release, and all windows share it. */
  own?: Fields<Slice>
  /**
   * Where the storage has answered late: what becomes of fields that the user had begun anew until
   * then. Without it, these take the place of what was kept.
   */
  join?(kept: Slice, added: Partial<Slice>): Partial<Slice>
  /** What the user is writing: each window keeps it for itself when it is loaded anew. */
  writing?: Fields<Slice>
}
