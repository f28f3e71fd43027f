/*
 * Shows how far a request has come, as a card with a timeline. generateTimeline decides on the
 * steps and their order; here they only get their translated names and readable dates.
 */
import { Card } from '@/components/atoms/Card/Card'
import { TitleTag } from '@/components/atoms/Title/Title'
import { Timeline } from '@/components/molecules/Timeline/Timeline'
import type { LangProps } from '@/helpers/languages/types'
import { formatMoment } from '../../helpers/formatMoment'
import { generateTimeline } from '../../helpers/generateTimeline'
import type { ServiceRequestItem } from '../../types/ServiceRequestItem'

interface ProgressProps extends LangProps<'ServiceRequest', 'Details'> {
  request: ServiceRequestItem
}

/**
 * A step's name is used as a label key with 'Ref: ' before it, so each name that generateTimeline
 * gives needs a text of its own.
 */
export const Progress = ({ request, label, languageCode }: ProgressProps) => (
  <Card overTitle={{ tag: TitleTag.H2, children: label('Ref: timeline') }}>
    <Timeline
      items={generateTimeline(request).map(({ name, date, isProcessed }) => ({
        name: label(`Ref: ${name}`),
        date: formatMoment(date, languageCode),
        isComplete: isProcessed,
      }))}
    />
  </Card>
)
