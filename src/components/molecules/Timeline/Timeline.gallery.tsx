/*
 * Shows a timeline halfway through: two completed steps with times, one with a sentence in place
 * of a date, and one with no date.
 */
import { Card } from '@/components/atoms/Card/Card'
import { Timeline } from './Timeline'

export const gallery = {
  title: 'Timeline',
  states: {
    'Under way': () => (
      <Card>
        <Timeline
          items={[
            { name: 'Sent', date: 'Fri, 10/02/2023, 08:12', isComplete: true },
            { name: 'Received', date: 'Fri, 10/02/2023, 08:15', isComplete: true },
            { name: 'In progress', date: 'The electrician comes on Monday', isComplete: false },
            { name: 'Completed', date: null, isComplete: false },
          ]}
        />
      </Card>
    ),
  },
}
