import { Card } from '@/components/atoms/Card/Card'
import { TimeIcon } from '@/components/atoms/Icons/TimeIcon'
import { TitleTag } from '@/components/atoms/Title/Title'
import { List } from '@/components/organisms/List/List'
import { runtimeKey } from '@/helpers/languages/runtimeKey'
import type { OpeningHoursEntry } from '../types/Facility'
import type { FacilityCardProps } from './FacilityCardProps'

const weekdays = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday']

const byWeekday = (one: string, other: string) => weekdays.indexOf(one) - weekdays.indexOf(other)

/** What holds on every day comes first. */
const getFirstDay = ({ day }: OpeningHoursEntry) =>
  day.length ? Math.min(...day.map(name => weekdays.indexOf(name))) : -1

export const FacilityOpeningHoursCard = ({
  facility: { openingHours = [] },
  label,
}: FacilityCardProps) => {
  if (!openingHours.length) return null
  const toRow = ({ day, openTime, closeTime, isOpenAllDay }: OpeningHoursEntry, index: number) => ({
    id: index,
    label: day.length
      ? [...day]
          .sort(byWeekday)
          .map(name => label(runtimeKey(name)))
          .join(', ')
      : label('everyday', { textTransform: 'capitalize' }),
    value: openTime ? `${openTime}-${closeTime}` : isOpenAllDay && label('open all day'),
  })
  return (
    <Card icon={{ icon: TimeIcon }} title={{ tag: TitleTag.H2, children: label('opening hours') }}>
      <List
        items={[...openingHours]
          .sort((one, other) => getFirstDay(one) - getFirstDay(other))
          .map(toRow)}
      />
    </Card>
  )
}
