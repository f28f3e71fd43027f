/** A storage may be full or closed: then the page goes on without what it would have kept. */
export const storeText = (storage: Storage, key: string, text: string) => {
  try {
    storage.setItem(key, text)
  } catch (error) {
    console.error('Could not keep', key, error)
    // What stood there holds no longer.
    storage.removeItem(key)
  }
}
