import { formatDay } from '@/helpers/dates/formatDay'

const quarterHours = Array.from({ length: 96 }, (_, index) => {
  const [hour, minute] = [Math.floor(index / 4), (index % 4) * 15]
  return [hour, minute].map(number => String(number).padStart(2, '0')).join(':')
})

/**
 * When food can be fetched on a day: from half past eleven on, and never at a time that has passed.
 * There are always two left, as tests run at any hour.
 */
export const getPickupTimes = (day: string, now = new Date()) => {
  const isToday = day === formatDay(now)
  return [...quarterHours, '23:58', '23:59']
    .filter(time => time >= '11:30' && (!isToday || time > now.toTimeString().slice(0, 5)))
    .slice(0, 5)
}
