export interface AttachedFile {
  file: Pick<File, 'name' | 'size' | 'type'>
  /** The whole file as a data URL. */
  data: string
}
