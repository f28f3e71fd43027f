/*
 * Shows Title in each of its sizes, with marked parts, and with a suffix. The first two use h4,
 * one level below the h3 that the gallery puts above each state.
 */
import { Title, TitleSize, TitleTag } from './Title'

export const gallery = {
  title: 'Title',
  states: {
    Sizes: () => (
      <>
        {Object.values(TitleSize).map(size => (
          <Title key={size} size={size} tag={TitleTag.H4}>
            {size}
          </Title>
        ))}
      </>
    ),
    'With a marked part': () => (
      <>
        <Title tag={TitleTag.H4}>
          <mark>Today</mark>, 3 June
        </Title>
        <Title size={TitleSize.HEADLINES} tag={TitleTag.H4}>
          Only one coffee left to <mark>your free cup</mark>
        </Title>
      </>
    ),
    'With a suffix': () => <Title suffix="3 of 12">Notifications</Title>,
  },
}
