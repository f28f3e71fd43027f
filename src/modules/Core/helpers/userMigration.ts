import type { UserMigration } from '../types/Migration'

/** The old account that is being moved: in memory only, and only until its owner is signed in. */
export const userMigration: { current?: UserMigration } = {}
