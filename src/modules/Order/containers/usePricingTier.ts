/*
 * Asks two questions in a row: whether the user must set a pricing tier at this site and, only if
 * so, which tiers there are. The tiers are offered until a choice is made. The matter is settled
 * when the first question fails or is answered with no, when there are no tiers to choose from, or
 * after a choice.
 */
import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { useSiteId } from '@/helpers/core/useSiteId'
import { useFetch } from '@/helpers/fetch/useFetch'
import { useRunning } from '@/helpers/fetch/useRunning'
import type { AppDispatch } from '@/helpers/store/types'
import { checkDiscountTiersStatus } from '../actions/checkDiscountTiersStatus'
import { getDiscountTiers } from '../actions/getDiscountTiers'
import { setDiscountTier } from '../actions/setDiscountTier'

/** At some sites prices depend on the job, which is asked for once, before any menu is shown. */
export const usePricingTier = (isWanted: boolean) => {
  const dispatch = useDispatch<AppDispatch>()
  const siteId = useSiteId()
  const status = useFetch(checkDiscountTiersStatus, { siteId }, isWanted && siteId !== '')
  const isAsked = status.answer?.mustSetPricingTier === true
  const { answer, hasFailed } = useFetch(getDiscountTiers, { siteId }, isAsked)
  const isSaving = useRunning(setDiscountTier).length > 0
  // Holds the site of the choice and not just a yes, so that moving to another site opens the
  // question again.
  const [answeredAt, setAnsweredAt] = useState<string>()

  const tiers = answer?.pricingTiers ?? []
  const isMissing = isAsked && (hasFailed || answer?.pricingTiers.length === 0)
  const isOpen = isAsked && tiers.length > 0 && answeredAt !== siteId
  return {
    tiers: isOpen ? tiers : [],
    isMissing,
    isSaving,
    isSettled:
      isWanted &&
      (status.hasFailed || (status.isAnswered && !isAsked) || isMissing || answeredAt === siteId),
    chooseTier: async (discountTierId: number) => {
      await dispatch(setDiscountTier({ siteId, discountTierId }))
      setAnsweredAt(siteId)
    },
  }
}
