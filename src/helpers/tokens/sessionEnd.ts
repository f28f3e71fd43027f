const key = 'sessionEnded'

/** Whether the last sign-in on this device has ended by itself: its owner may come back. */
export const sessionEnd = {
  note: () => localStorage.setItem(key, 'true'),
  forget: () => localStorage.removeItem(key),
  isNoted: () => localStorage.getItem(key) !== null,
}
