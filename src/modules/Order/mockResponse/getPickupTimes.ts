import { formatDay } from '@/helpers/dates/formatDay'

const quarterHours = Array.from({ length: 96 }, (_, index) => {
  const [hour, minute] = [Math.floor(index / 4), (index % 4) * 15]
  return [hour, minute].map(number => String(number).padStart(2, '0')).join(':')
})

/**
 * When food can be fetched on a day: from half past eleven on, and never at a time that has passed.
 * The day ends with two more, for who orders late.
 */
export const getPickupTimes = (day: string, now = new Date()) => {
  const latest = `${formatDay(now)}T${now.toTimeString().slice(0, 5)}`
  return [...quarterHours, '23:58', '23:59']
    .filter(time => time >= '11:30' && `${day}T${time}` > latest)
    .slice(0, 5)
}
