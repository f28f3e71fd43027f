import { useEffect } from 'react'
import { onDemand } from '@/helpers/modules/onDemand'
import { getOwnKey } from '@/helpers/persistence/getOwnKey'
import { readEntries } from '@/helpers/persistence/readLocalState'
import { firstPaint } from '@/helpers/telemetry/firstPaint'
import { withTimeLimit } from '@/helpers/timers/withTimeLimit'

/** A slow storage is asked for longer than a page could wait. */
const secondsToWait = 30

const carts = {
  Order: onDemand(() => import('@/modules/Order/api/resumeOrders')),
  Shop: onDemand(() => import('@/modules/Shop/api/resumeOrders')),
}

interface KeptCart {
  data?: { openOrders?: unknown[] }
}

/**
 * Whoever has paid, or has got no answer, hears what has become of their order at the next visit,
 * whatever page that begins with.
 */
export const useOpenOrders = (contactId?: string) =>
  useEffect(() => {
    const resume = async () => {
      await firstPaint()
      for (const [id, file] of Object.entries(carts)) {
        const answer = readEntries<[KeptCart]>(getOwnKey(id))
        const [{ data } = {}] = (await withTimeLimit(secondsToWait, answer)) ?? []
        if (data?.openOrders?.length) (await file.load())(contactId)
      }
    }
    if (contactId) resume()
  }, [contactId])
