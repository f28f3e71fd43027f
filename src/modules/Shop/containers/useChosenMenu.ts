import { type Filtering, getSelectedValues } from '@/components/organisms/Filters/Filtering'
import { useToday } from '@/helpers/dates/useToday'
import type { Facility } from '@/modules/Facilities/types/Facility'
import { chooseMoment, getChoosableMoments } from '../helpers/getMoments'
import { isSeller } from '../helpers/isSeller'
import { useOffering } from './useOffering'

const noFiltering: Filtering = {}

/** The facility, the day and the meal that are shown: as chosen, or what is most likely wanted. */
export const useChosenMenu = (facilities: Facility[], filtering = noFiltering) => {
  const getChosen = (id: string) => getSelectedValues(filtering, id)[0]
  const facility =
    facilities.find(({ id }) => id === getChosen('filter_facility')) ??
    facilities.find(isSeller) ??
    facilities[0]
  const today = useToday()
  const day = getChosen('filter_date') ?? today
  const hasPassed = day < today
  const strDate = hasPassed ? today : day

  const { offering } = useOffering(facility?.id ?? '', strDate)
  const offered = offering.data?.map(({ moment }) => moment) ?? []
  const moments = getChoosableMoments(offered, strDate)
  const moment = chooseMoment(moments, getChosen('filter_moment'))
  return {
    facility,
    strDate,
    moments,
    moment,
    offering,
    menu: offering.data?.find(menu => menu.moment === moment),
  }
}
