import { useEffect, useState } from 'react'
import { useSelector } from 'react-redux'
import { parseJson, pipe, safeParse, string } from 'valibot'
import { useToggle } from '@/components/hooks/useToggle'
import { OnDemandView } from '@/helpers/modules/OnDemandView'
import { onDemand } from '@/helpers/modules/onDemand'
import { appHistory } from '@/helpers/navigation/appHistory'
import { useQueryParams } from '@/helpers/navigation/useQueryParams'
import type { RootState } from '@/helpers/store/types'
import { foodKey, pagePaths } from '../config'
import { heldItem } from '../helpers/heldItem'
import { FoodItem } from '../types/FoodItem'

const modalFile = onDemand(() => import('../containers/FitbitModalContainer'))

/** The dish, as it was chosen, that somebody wanted to log before their account was linked. */
const takeFood = () => {
  const { success, output } = safeParse(
    pipe(string(), parseJson(), FoodItem),
    heldItem.take(foodKey),
  )
  return success ? output : undefined
}

/**
 * Lets a page log a dish: it shows `fitbitModal` and has a button for `openFitbitModal`, which
 * leads who has no linked account to the link first, and from there back to the open dialog.
 */
export const useFitbitModal = ({ foodItem }: { foodItem: FoodItem }) => {
  const { state: isModalOpen, toggleOn, toggleOff } = useToggle()
  const [foodBefore, setFoodBefore] = useState<FoodItem>()
  const isConnected = useSelector(({ Fitbit }: RootState) => Boolean(Fitbit?.accessToken))
  const { modal } = useQueryParams()

  useEffect(() => {
    if (modal !== 'fitbit') return
    setFoodBefore(takeFood())
    toggleOn()
    const { pathname, search, state } = appHistory.location
    const query = new URLSearchParams(search)
    query.delete('modal')
    appHistory.replace(pathname + (query.size > 0 ? `?${query}` : ''), state)
  }, [modal, toggleOn])

  return {
    fitbitModal: (
      <OnDemandView
        file={modalFile}
        props={{
          isModalOpen,
          handleCloseModal: () => {
            setFoodBefore(undefined)
            toggleOff()
          },
          foodItem: foodBefore ?? foodItem,
        }}
      />
    ),
    openFitbitModal: () => {
      if (isConnected) return toggleOn()
      heldItem.keep(foodKey, JSON.stringify(foodItem))
      const referer = appHistory.location.pathname
      appHistory.push(`${pagePaths.Module}?${new URLSearchParams({ referer })}`)
    },
  }
}
