/*
 * Turns one piece of news into a tile. The tile itself and its arrow action share one path, so
 * both lead to the details of the same item.
 */
import { ArrowRightIcon } from '@/components/atoms/Icons/ArrowRightIcon'
import { PlaceholderPicture } from '@/components/atoms/Pictures/PlaceholderPicture'
import { StoredImage } from '@/components/atoms/StoredImage/StoredImage'
import type { TileItem } from '@/components/organisms/TilesList/types'
import { formatDateWithWeekday } from '@/helpers/dates/formatDateWithWeekday'
import type { Label } from '@/helpers/languages/types'
import { fillPath } from '@/helpers/navigation/fillPath'
import { pagePaths } from '../config'
import type { ContentItem } from '../types/ContentItem'

export const toContentTile = (
  { id, title, images, publishedDate }: ContentItem,
  label: Label,
  languageCode: string,
): TileItem => {
  const linkPath = fillPath(pagePaths.ContentDetails, { id })
  const seeMore = label('see more (as in see more details for this item)', {
    textTransform: 'capitalize',
  })
  // Without a published date the description stays empty, because `new Date` is not reached.
  // `images` may be missing as well, and then the image gets no id but still has its placeholder.
  return {
    id,
    title,
    description: publishedDate && formatDateWithWeekday(new Date(publishedDate), languageCode),
    imgElement: <StoredImage id={images?.[0]} fallback={<PlaceholderPicture />} />,
    linkPath,
    highlightedActions: [{ element: <ArrowRightIcon title={seeMore} />, linkPath }],
  }
}
