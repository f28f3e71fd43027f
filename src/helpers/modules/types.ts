/** Names the fields of a slice to keep: all of a field, or parts of it. */
export interface FieldTree {
  [field: string]: true | FieldTree
}

/** What the platform reads of a module's config file. */
export interface ModuleConfig {
  moduleId: string
  /** Stored entries of another version are ignored. */
  cacheVersion: string
  modulePath: string
  /** Route name to path pattern; `Module` is the module's own path. */
  pagePaths: Record<string, string>
  /** False keeps the module out. */
  initialize?: () => boolean
  /** Kept for the same contact beyond a logout. */
  logoutSurvivingDataStructure?: FieldTree
  /** Fields that start anew with each visit, such as the outcome of a submission. */
  neverRestored?: readonly string[]
}
