/*
 * Sample states of the tile lists for the gallery, from a short list with sections to two thousand
 * entries that grow while scrolling. All states draw on one generated list, so they differ in
 * their settings and not in their data. `TilesList` gets the short samples, `InfiniteTilesList`
 * the long ones and the empty one.
 */
import { BuildingIcon } from '@/components/atoms/Icons/BuildingIcon'
import { ShareIcon } from '@/components/atoms/Icons/ShareIcon'
import { EmptyIllustration } from '@/components/atoms/Illustrations/EmptyIllustration'
import { getSamplePicture } from '@/components/gallery/getSamplePicture'
import { Tile } from '../Tile/Tile'
import { InfiniteTilesList } from './InfiniteTilesList'
import { TilesList } from './TilesList'
import type { TileItem } from './types'

const titles = [
  'Breakfast on the roof terrace',
  'The new bicycle garage opens behind building C, with room for two hundred and ten',
  'Yoga',
  'First aid for everybody',
]
const places = ['Roof terrace', undefined, 'Room 1.04, beside the reception on the ground floor']

/**
 * The remainders mix the cases without chance, so each visit shows the same tiles. Entry 0 has '2
 * places left' and no picture, entry 5 has '7 places left' and a picture, entry 1 has a picture
 * but no addendum. Four titles and three places pair up anew every twelve entries.
 */
const getItems = (count: number): TileItem[] =>
  Array.from({ length: count }, (_, index) => ({
    id: `${index}`,
    title: titles[index % titles.length],
    description: places[index % places.length],
    addendum: index % 5 ? undefined : `${(index % 9) + 2} places left`,
    imgInfo: index % 3 ? { src: getSamplePicture(index), alt: '' } : undefined,
    linkPath: `/events/${index}`,
  }))

const items = getItems(2000)
const few = items.slice(0, 6)

const sections = ['Building A', 'Building B'].map((title, building) => ({
  title,
  icon: <BuildingIcon />,
  // Goes by the position in the list that it is given: of the six in `few`, Building A takes 0, 2
  // and 4, Building B takes 1, 3 and 5.
  filter: (all: TileItem[]) => all.filter((_, index) => index % 2 === building),
}))

export const gallery = {
  title: 'TilesList',
  states: {
    'Two columns': () => <TilesList items={few} twoTilesColumns />,
    'Sections that close': () => (
      <TilesList
        items={few}
        sections={sections}
        config={{
          collapsibleSections: true,
          singleExpandedSection: true,
          displaySectionItemNumber: true,
        }}
      />
    ),
    'Nothing to show': () => (
      <InfiniteTilesList
        items={[]}
        noResults={{ icon: <EmptyIllustration />, title: 'Nothing is planned for this week.' }}
      />
    ),
    'Two thousand tiles': () => <InfiniteTilesList items={items} />,
    'Two thousand of the compact tiles': () => (
      <InfiniteTilesList
        items={items}
        itemRenderer={({ title, description, imgInfo }) => (
          <Tile
            title={title}
            description={description}
            image={imgInfo && <img src={imgInfo.src} alt="" loading="lazy" decoding="async" />}
            actions={[{ name: 'Share', icon: <ShareIcon /> }]}
            onClick={() => {}}
          />
        )}
      />
    ),
  },
}
