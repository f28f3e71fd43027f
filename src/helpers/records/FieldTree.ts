/** Names fields of a record: all of a field, or parts of it. */
export interface FieldTree {
  [field: string]: true | FieldTree
}
