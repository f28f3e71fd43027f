import { useEffect } from 'react'
import { isAppPath } from '@/helpers/links/isAppPath'
import { appHistory } from '@/helpers/navigation/appHistory'
import { decodePart } from '@/helpers/navigation/decodePart'
import { useQueryParams } from '@/helpers/navigation/useQueryParams'
import { refererKey } from '../config'
import { heldItem } from '../helpers/heldItem'

/** Leads who has come here to log a dish back to it, as soon as the account is linked. */
export const useReferer = (isConnected: boolean) => {
  const { referer } = useQueryParams()
  useEffect(() => {
    if (!isConnected && isAppPath(referer)) {
      heldItem.keep(refererKey, encodeURIComponent(referer))
    }
  }, [referer, isConnected])

  useEffect(() => {
    const path = isConnected && decodePart(heldItem.take(refererKey))
    if (!isAppPath(path)) return
    const { pathname, searchParams } = new URL(path, window.location.origin)
    searchParams.set('modal', 'fitbit')
    appHistory.push(`${pathname}?${searchParams}`)
  }, [isConnected])
}
