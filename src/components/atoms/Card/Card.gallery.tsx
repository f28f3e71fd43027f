/*
 * Shows the card in three forms: content alone, with an icon and a small note in its title, and
 * with a heading outside its frame.
 */
import { TimeIcon } from '../Icons/TimeIcon'
import { Card } from './Card'

export const gallery = {
  title: 'Card',
  states: {
    Plain: () => <Card>The reception is on the ground floor, left of the main entrance.</Card>,
    'With a title': () => (
      <Card title={{ children: 'Opening hours', small: 'this week' }} icon={{ icon: TimeIcon }}>
        Monday to Friday from 7:30 to 18:00
      </Card>
    ),
    'With a heading above': () => (
      <Card overTitle={{ children: 'Reception', suffix: 'Building A' }}>Open all day</Card>
    ),
  },
}
