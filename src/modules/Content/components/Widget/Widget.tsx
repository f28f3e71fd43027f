/*
 * Shows a site's news on the home page as carousels, with promotions in one of their own where the
 * brand has that turned on. Both carousels share the same link, failure state and placeholder, and
 * differ in id, title and the items picked for them.
 */
import { ReceiptIcon } from '@/components/atoms/Icons/ReceiptIcon'
import { mostTiles } from '@/components/organisms/Carousel/mostTiles'
import { WidgetCarousel } from '@/components/organisms/Carousel/WidgetCarousel'
import { getBrandConfig } from '@/helpers/brand/getBrandConfig'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { moduleId, pagePaths } from '../../config'
import { withLang } from '../../context/withLang'
import { toContentTile } from '../../helpers/toContentTile'
import type { ContentItem } from '../../types/ContentItem'

interface WidgetProps extends LangProps<'Content', 'Widget'> {
  /** Absent until they are known. */
  contents: ContentItem[] | undefined
  hasFailed: boolean
}

const isPromotion = ({ type }: ContentItem) => type === 'Promotional'
/**
 * As the exact opposite of a promotion, this also takes in items without a type. Where the
 * promotions carousel is turned off, promotions therefore appear in neither.
 */
const isNews = (item: ContentItem) => !isPromotion(item)

/** Whether offers have a place of their own on the home page. */
const canUsePromotions = () =>
  getBrandConfig({ default: { usePromotions: true }, pirex: { usePromotions: false } })

const View = ({ contents, hasFailed, label, languageCode }: WidgetProps) => {
  const carousel = {
    linkText: label('see all (as in see all items)', capitalize),
    linkPath: pagePaths.Module,
    hasFailed,
    placeholder: { icon: <ReceiptIcon />, title: label('No info yet, come back later') },
  }
  // Filters before cutting, so that promotions at the top of the list do not use up the places of
  // the news. Unknown contents stay undefined and do not become an empty list, which keeps "not
  // known yet" apart from "nothing there".
  const getTiles = (belongs: (item: ContentItem) => boolean) =>
    contents
      ?.filter(belongs)
      .slice(0, mostTiles)
      .map(item => toContentTile(item, label, languageCode))

  return (
    <>
      {canUsePromotions().usePromotions && (
        <WidgetCarousel
          {...carousel}
          id={`carousel_promo_${moduleId}`}
          title={label('Ref: Carousel title promo')}
          items={getTiles(isPromotion)}
        />
      )}
      <WidgetCarousel
        {...carousel}
        id={`carousel_${moduleId}`}
        title={label('Ref: Carousel title')}
        items={getTiles(isNews)}
      />
    </>
  )
}

export const Widget = withLang(['Widget'])(View)
