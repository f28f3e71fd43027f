export interface AttachedFile {
  file: Pick<File, 'name' | 'size' | 'type'>
  /** The whole file as a data URL; empty while it is being read. */
  data: string
}
