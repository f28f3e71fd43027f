/*
 * Shows the accordion in its two ways of opening, with the same sections in both. The contents
 * differ on purpose in kind: plain text, a title long enough to wrap on a narrow screen, and an
 * answer with a link in it.
 */
import { Card } from '@/components/atoms/Card/Card'
import { Accordion } from './Accordion'

/**
 * The ids are what `defaultOpenedSections` refers to; they also serve as React keys, so they must
 * differ.
 */
const sections = [
  {
    id: 'lunch',
    title: 'When is lunch served?',
    content: 'From half past eleven to two. Soup and salads are there until three.',
  },
  {
    id: 'guests',
    title: 'May I bring a guest to the restaurant, and who pays for the meal?',
    content: 'Yes, up to four. Tell the reception the day before, so that a badge waits for them.',
  },
  {
    id: 'locker',
    title: 'Where do I get a key for my locker?',
    content: (
      <>
        At the service point, with your badge. <a href="#map">Show it on the map</a>
      </>
    ),
  },
]

export const gallery = {
  title: 'Accordion',
  states: {
    'One open at a time': () => (
      <Card>
        <Accordion sections={sections} defaultOpenedSections={['guests']} />
      </Card>
    ),
    'Each on its own': () => (
      <Card>
        <Accordion
          sections={sections}
          allowMultipleSectionOpen
          defaultOpenedSections={['lunch', 'locker']}
          titleCustomClass="bodyMBold"
        />
      </Card>
    ),
  },
}
