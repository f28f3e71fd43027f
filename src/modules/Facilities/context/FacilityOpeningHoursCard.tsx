/*
 * Lists when a facility is open, one row for each entry that `getOpeningHours` puts into words.
 */
import { Card } from '@/components/atoms/Card/Card'
import { TimeIcon } from '@/components/atoms/Icons/TimeIcon'
import { TitleTag } from '@/components/atoms/Title/Title'
import { List } from '@/components/organisms/List/List'
import { getOpeningHours } from '../helpers/getOpeningHours'
import type { FacilityCardProps } from './FacilityCardProps'

/**
 * Missing hours count as an empty list, and the card is then left out. The index can serve as `id`
 * because the entries have none of their own.
 */
export const FacilityOpeningHoursCard = ({
  facility: { openingHours = [] },
  label,
}: FacilityCardProps) =>
  openingHours.length > 0 && (
    <Card icon={{ icon: TimeIcon }} title={{ tag: TitleTag.H2, children: label('opening hours') }}>
      <List
        items={getOpeningHours(openingHours, label).map(({ days, times }, id) => ({
          id,
          label: days,
          value: times,
        }))}
      />
    </Card>
  )
