const probe = 'validate-browser-context-for-indexeddb-analytics-module'

/** Whether the browser lets the app keep anything: some refuse it in private windows. */
export const isIndexedDbAvailable = () =>
  new Promise<boolean>(resolve => {
    const request = indexedDB.open(probe)
    let isNew = false
    request.onupgradeneeded = () => {
      isNew = true
    }
    request.onsuccess = () => {
      request.result.close()
      if (isNew) indexedDB.deleteDatabase(probe)
      resolve(true)
    }
    request.onerror = () => resolve(false)
  }).catch(() => false)
