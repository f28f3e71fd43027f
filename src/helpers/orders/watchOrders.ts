import { storeText } from '@/helpers/persistence/storeText'
import { waitSeconds } from '@/helpers/timers/waitSeconds'
import { forThisUser } from '@/helpers/tokens/forThisUser'

/**
 * In seconds. Most payments are known by then; those that aren't after ten minutes take hours, or never
 * are.
 */
const getPause = (round: number) => {
  if (round < 5) return 2 ** round
  return Math.min(30 * 1.5 ** Math.max(0, round - 24), 1800)
}

/**
 * Asks what has become of open orders, as long as there are any: at once, and then again and again,
 * ever more rarely, and in one window for all of them.
 */
export const watchOrders = (cart: string, ask: () => Promise<unknown>, areOpen: () => boolean) => {
  const key = `${cart}_asked`
  let lastWatch = 0
  return async () => {
    lastWatch += 1
    const watch = lastWatch
    let pause = 0
    for (let round = 0; watch === lastWatch && areOpen(); round += 1) {
      const secondsSince = Math.abs(Date.now() - Number(localStorage.getItem(key))) / 1000
      // No timer is exact.
      if (secondsSince >= 0.9 * pause) {
        storeText(localStorage, key, `${Date.now()}`)
        await ask()
      }
      pause = getPause(round)
      await forThisUser(waitSeconds(pause))
    }
  }
}
