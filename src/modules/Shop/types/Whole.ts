/** Whoever makes one has to name every field, also where it is undefined. */
export type Whole<Part> = { [Field in keyof Required<Part>]: Part[Field] }
