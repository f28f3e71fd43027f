/** A file that loads when it is first asked for, and is there at once from then on. */
export interface OnDemand<Value> {
  value?: Value
  load: () => Promise<Value>
}

export const onDemand = <Value>(loadFile: () => Promise<{ default: Value }>): OnDemand<Value> => {
  let loading: Promise<Value> | undefined
  const load = async () => {
    try {
      file.value = (await loadFile()).default
      return file.value
    } catch (error) {
      loading = undefined
      throw error
    }
  }
  const file: OnDemand<Value> = {
    load: () => {
      loading ??= load()
      return loading
    },
  }
  return file
}
