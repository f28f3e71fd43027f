/** Reads what the device has kept for one use. */
export const takeItem = (key: string) => {
  const value = localStorage.getItem(key) ?? ''
  localStorage.setItem(key, '')
  return value
}
