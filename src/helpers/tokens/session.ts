import { unanswered } from '@/helpers/fetch/unanswered'
import { storeText } from '@/helpers/persistence/storeText'

const key = 'tokenOwner'

let owner = localStorage.getItem(key)
let controller = new AbortController()

/** The time that one user spends in this window. */
export const session = {
  /** Tells it from the others of this window. */
  id: 0,
  /** Ends what the user has asked for and not yet got. */
  get signal() {
    return controller.signal
  },
  /** To be called when the user leaves, and when another one comes. */
  end: () => {
    controller.abort()
    controller = new AbortController()
    session.id += 1
    unanswered.forget()
  },
  getOwner: () => localStorage.getItem(key) ?? '',
  /** Notes whose tokens come next. Other windows must hear of it before they see them. */
  setOwner: (name: string) => {
    owner = name
    storeText(localStorage, key, name)
  },
  forgetOwner: () => {
    owner = null
    localStorage.removeItem(key)
  },
  /** Whether the user of this window has left in another one. */
  isLeft: () => owner !== null && localStorage.getItem(key) === null,
  /** Whether the stored tokens are those of somebody who has signed in in another window since. */
  isTakenOver: () => {
    const current = localStorage.getItem(key)
    owner ??= current
    return current !== null && current !== owner
  },
}
