import { useState } from 'react'
import { useDispatch } from 'react-redux'
import type { AppDispatch } from '@/helpers/store/types'
import { closeNotification } from '../actions/closeNotification'

/** Closes notifications, and remembers those that the back end would not close. */
export const useClosing = () => {
  const dispatch = useDispatch<AppDispatch>()
  const [unclosedIds, setUnclosedIds] = useState<string[]>([])
  const [isClearing, setIsClearing] = useState(false)

  const close = async (notificationId: string) => {
    setUnclosedIds(ids => ids.filter(id => id !== notificationId))
    const { ok } = await dispatch(closeNotification({ notificationId }))
    if (!ok) setUnclosedIds(ids => [...ids, notificationId])
  }
  /** One after the other, whatever becomes of each. */
  const clear = async (ids: string[]) => {
    setIsClearing(true)
    for (const id of ids) await close(id)
    setIsClearing(false)
  }
  return { unclosedIds, isClearing, close, clear }
}
