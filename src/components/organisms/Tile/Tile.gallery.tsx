/*
 * Shows sample tiles in both variants, as two states of a gallery. The samples are plain props,
 * spread onto tiles within a stack, and differ so that the optional parts of a tile are seen both
 * present and absent. Clicks lead nowhere: one empty handler serves them all.
 */
import { Button } from '@/components/atoms/Button/Button'
import { ButtonSize } from '@/components/atoms/Button/ButtonSize'
import { AllergenWarningIcon } from '@/components/atoms/Icons/AllergenWarningIcon'
import { EditIcon } from '@/components/atoms/Icons/EditIcon'
import { ShareIcon } from '@/components/atoms/Icons/ShareIcon'
import { StarFilledIcon } from '@/components/atoms/Icons/StarFilledIcon'
import { TrashCanIcon } from '@/components/atoms/Icons/TrashCanIcon'
import { VeganIcon } from '@/components/atoms/Icons/VeganIcon'
import { getSamplePicture } from '@/components/gallery/getSamplePicture'
import { Tile, type TileProps } from './Tile'
import { TileStack } from './TileStack'
import { TagColor } from './TileTags'
import { TileVariant } from './TileVariant'

/**
 * Does nothing, but has to be there: a tile or a corner becomes a button only if it has a handler.
 */
const open = () => {}
/**
 * The empty alt marks the picture as decoration, as the title already names the tile.
 */
const picture = (hour: number) => <img src={getSamplePicture(hour)} alt="" />
const share = { name: 'Share', icon: <ShareIcon />, onClick: open }

/**
 * One action stays a button; of the three in the second entry, Share stays, while Change and
 * Cancel move into the list of further ones. The last entry has neither picture nor actions, and
 * its chip falls back to the secondary colour.
 */
const events: TileProps[] = [
  {
    title: 'Summer party in the courtyard',
    description: 'Courtyard • Thursday, 17:00 to 22:00',
    image: picture(2),
    cornerContent: <StarFilledIcon title="Interested" />,
    onCornerClick: open,
    actions: [share],
  },
  {
    title: 'First aid: what to do in the first ten minutes, for everybody who wants to help',
    description: 'Room 1.04 • Monday, 9:00 to 12:00',
    image: picture(6),
    tags: [{ name: '4 places left', color: TagColor.WARNING }],
    actions: [
      share,
      { name: 'Change', icon: <EditIcon />, onClick: open },
      { name: 'Cancel', icon: <TrashCanIcon />, onClick: open },
    ],
  },
  {
    title: 'Quiet room closed',
    description: 'Until the end of the month',
    chips: [{ name: 'New' }],
  },
]

/**
 * Prices and buttons go below the details. Only the first has a former price, and only the second
 * is highlighted.
 */
const products: TileProps[] = [
  {
    title: 'Grilled sea bream with fennel',
    description: 'With potatoes from the oven and a sauce of capers, lemon and parsley',
    image: picture(4),
    chips: [{ name: 'Allergens', color: TagColor.DANGER, icon: <AllergenWarningIcon /> }],
    childText: '€ 8.90',
    strikethroughChildText: '€ 10.40',
    children: <Button size={ButtonSize.SMALL}>Add</Button>,
  },
  {
    title: 'Chickpea stew',
    description: 'Mild',
    image: picture(8),
    stickers: [
      { name: 'Vegan', color: TagColor.SUCCESS, icon: <VeganIcon width={22} height={22} /> },
    ],
    childText: '€ 6.20',
    isHighlight: true,
    children: <Button size={ButtonSize.SMALL}>Add</Button>,
  },
]

export const gallery = {
  title: 'Tile',
  states: {
    Standard: () => (
      <TileStack>
        {events.map((event, index) => (
          <Tile key={index} {...event} onClick={open} />
        ))}
      </TileStack>
    ),
    // Stack and tile both need the variant, as the stack doesn't hand it on to its children.
    Big: () => (
      <TileStack variant={TileVariant.BIG}>
        {products.map((product, index) => (
          <Tile key={index} {...product} variant={TileVariant.BIG} onClick={open} />
        ))}
      </TileStack>
    ),
  },
}
