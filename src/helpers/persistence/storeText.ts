/**
 * Keeps a text, and says whether it could. A storage may be full or closed: then the page goes on
 * without.
 */
export const storeText = (storage: Storage, key: string, text: string) => {
  try {
    storage.setItem(key, text)
    return true
  } catch (error) {
    console.error('Could not keep', key, error)
    // What stood there holds no longer.
    storage.removeItem(key)
    return false
  }
}
