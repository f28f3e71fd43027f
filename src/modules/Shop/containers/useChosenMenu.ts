import { type Filtering, getSelectedValues } from '@/components/organisms/Filters/Filtering'
import { formatDay } from '@/helpers/dates/formatDay'
import { getDayAfter } from '@/helpers/dates/getDayAfter'
import { parseLocalDate } from '@/helpers/dates/parseLocalDate'
import { useToday } from '@/helpers/dates/useToday'
import type { Facility } from '@/modules/Facilities/types/Facility'
import { chooseMoment, getChoosableMoments } from '../helpers/getMoments'
import { isSeller } from '../helpers/isSeller'
import { useOffering } from './useOffering'

const noFiltering: Filtering = {}

/** A link may name it by a word. What has passed, or is no day at all, is today. */
const readDay = (day = '', today: string) => {
  if (day === 'tomorrow') return formatDay(getDayAfter(1))
  return day > today && Number(parseLocalDate(day)) ? day : today
}

/** The facility, the day and the meal that are shown: as chosen, or what is most likely wanted. */
export const useChosenMenu = (facilities: Facility[], filtering = noFiltering) => {
  const getChosen = (id: string) => getSelectedValues(filtering, id)[0]
  const facility =
    facilities.find(({ id }) => id === getChosen('filter_facility')) ??
    facilities.find(isSeller) ??
    facilities[0]
  const today = useToday()
  const strDate = readDay(getChosen('filter_date'), today)

  const offering = useOffering(facility?.id ?? '', strDate)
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
