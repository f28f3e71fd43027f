type List = unknown[]

/** How to get a changed copy of an array. Phones that end with Safari 15 have none of this. */
const methods = {
  toReversed(this: List) {
    return [...this].reverse()
  },
  toSorted(this: List, compare?: (one: unknown, other: unknown) => number) {
    return [...this].sort(compare)
  },
  toSpliced(this: List, ...change: [number, number, ...List]) {
    const copy = [...this]
    copy.splice(...change)
    return copy
  },
  with(this: List, index: number, value: unknown) {
    const copy = [...this]
    copy.splice(index, 1, value)
    return copy
  },
}

for (const [name, value] of Object.entries(methods)) {
  if (name in Array.prototype) continue
  Object.defineProperty(Array.prototype, name, { value, configurable: true, writable: true })
}
