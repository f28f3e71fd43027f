import { formatDay } from '@/helpers/dates/formatDay'
import { type Moment, momentsConfig, standardMoments } from '../config'

const getEnd = (moment: Moment) => momentsConfig[moment].interestEnd

const isOver = (moment: Moment) => {
  const now = new Date()
  return getEnd(moment) < now.getHours() + now.getMinutes() / 60
}

/**
 * The meals that can be chosen of those that a facility has on a day: today's as long as people look
 * for them, or else the last one.
 */
export const getChoosableMoments = (offered: Moment[], strDate: string) => {
  const moments = standardMoments.filter(moment => offered.includes(moment))
  const coming = moments.filter(moment => strDate > formatDay(new Date()) || !isOver(moment))
  if (coming.length > 0) return coming
  return moments.toSorted((a, b) => getEnd(a) - getEnd(b)).slice(-1)
}

/** The chosen meal, or the next one by the time of day; also on a later day. */
export const chooseMoment = (choosable: Moment[], chosen?: string) =>
  choosable.find(moment => moment === chosen) ??
  choosable.find(moment => !isOver(moment)) ??
  choosable.toSorted((a, b) => getEnd(a) - getEnd(b)).at(-1)
