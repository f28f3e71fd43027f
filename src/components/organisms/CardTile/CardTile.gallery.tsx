/*
 * Shows the tile in its main shapes: with and without picture, with actions, a corner or a banner,
 * large, and as it lies on a map. Each state is only a set of props, which `show` turns into a
 * function that renders the tile at a fitting width. The pictures come from `getSamplePicture`,
 * told apart by a number.
 */
import { ArrowRightIcon } from '@/components/atoms/Icons/ArrowRightIcon'
import { MailIcon } from '@/components/atoms/Icons/MailIcon'
import { PhoneIcon } from '@/components/atoms/Icons/PhoneIcon'
import { ViewIcon } from '@/components/atoms/Icons/ViewIcon'
import { getSamplePicture } from '@/components/gallery/getSamplePicture'
import { CardTile, type CardTileProps } from './CardTile'

/**
 * Returns a function rather than an element, so a tile is made only when its state is drawn. The
 * width is a maximum: 16rem for a large tile, 31rem for any other, and less where the page is
 * narrower.
 */
const show = (settings: CardTileProps) => () => (
  <div style={{ maxWidth: settings.type === 'large' ? '16rem' : '31rem' }}>
    <CardTile {...settings} />
  </div>
)

/**
 * The empty `alt` marks the picture as decoration, as the title next to it already says what the
 * tile is about.
 */
const picture = (hour: number) => ({ src: getSamplePicture(hour), alt: '' })

export const gallery = {
  title: 'CardTile',
  states: {
    'A page to open': show({
      title: 'Breakfast on the roof terrace',
      description: 'Friday, 8:00 to 10:00',
      addendum: '12 places left',
      imgInfo: picture(3),
      linkPath: '/events/1',
      highlightedActions: [{ element: <ArrowRightIcon title="See more" />, linkPath: '/events/1' }],
    }),
    'A title alone': show({
      title: 'The new bicycle garage opens behind building C, with room for two hundred and ten',
      imgInfo: picture(9),
      linkPath: '/news/1',
    }),
    'Long texts, no picture': show({
      title: 'Air conditioning in the large meeting room on the second floor is too cold',
      description:
        'Somebody from the facility team has looked at it and ordered a part; until then use room 2.14',
      // Does nothing, but its presence turns the title into a button, so the state shows a tile
      // that can be pressed without leading to a page.
      tileAction: () => {},
    }),
    'Two actions': show({
      title: 'Amélie Laurent',
      description: 'Site manager',
      highlightedActions: [
        { element: <PhoneIcon title="Call" />, externalLink: 'tel:+33100000000' },
        { element: <MailIcon title="Write" />, externalLink: 'mailto:amelie@site.example' },
      ],
    }),
    'A corner': show({
      title: 'Room 214, building A',
      description: '3 to 17 June',
      addendum: 'Confirmed',
      imgInfo: picture(5),
      cornerAction: { link: { to: '/stays/1' }, element: <ViewIcon title="See more" /> },
    }),
    'A banner': show({
      title: 'Summer party',
      description: 'Thursday, 17:00',
      imgInfo: picture(7),
      linkPath: '/events/2',
      bannerInfo: { alt: 'Interested', starType: 'filled', toggle: () => {} },
    }),
    Large: show({
      type: 'large',
      title: 'Vegetable lasagne with a salad',
      description: 'Canteen, until 14:00',
      addendum: '€ 6.40',
      imgInfo: picture(11),
      linkPath: '/menus/1',
    }),
    'On a map': show({
      look: 'toast',
      title: 'Haldenvoss Campus',
      description: '2.4 km from here',
      imgInfo: picture(1),
      // Here too the empty handler is what makes the tile pressable.
      tileAction: () => {},
    }),
  },
}
