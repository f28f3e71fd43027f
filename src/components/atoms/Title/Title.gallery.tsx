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
    'With a suffix': () => <Title suffix="3 of 12">Notifications</Title>,
  },
}
