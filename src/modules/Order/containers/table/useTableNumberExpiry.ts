import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { useLocation } from 'wouter'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { setTable } from '../../api/setTable'

const twoHours = 2 * 3_600_000

/** Whoever goes on two hours after they sat down at a table has left it. */
export const useTableNumberExpiry = () => {
  const dispatch = useDispatch<AppDispatch>()
  const [path] = useLocation()
  const scanTime = useSelector(({ Order }: RootState) => Order?.tableQRScanTime)
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page looks at the clock anew.
  useEffect(() => {
    if (scanTime && Date.now() - scanTime >= twoHours) dispatch(setTable())
  }, [dispatch, scanTime, path])
}
