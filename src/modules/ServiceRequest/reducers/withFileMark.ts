/** Notes whether there are files: after a reload, only that is known of them. */
export const withFileMark = <Changes extends { attachments?: unknown[] }>(changes: Changes) =>
  changes.attachments ? { ...changes, hadFiles: changes.attachments.length > 0 } : changes
