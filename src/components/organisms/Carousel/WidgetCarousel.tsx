import clsx from 'clsx'
import { InfoMessage, type InfoMessageProps } from '@/components/atoms/InfoMessage/InfoMessage'
import type { TileItem } from '@/components/organisms/TilesList/types'
import { getFailureText } from '@/helpers/errors/getFailureText'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import { Carousel, type CarouselProps } from './Carousel'
import styles from './WidgetCarousel.module.css'

interface WidgetCarouselProps extends Omit<CarouselProps, 'items' | 'tilesStyle'> {
  /** Absent until they are known. */
  items: TileItem[] | undefined
  /** They could not be had: then nobody knows whether there are any. */
  hasFailed: boolean
  /** What a usual tile has beside its title: so much room is kept until there are some. */
  usualTile?: Partial<TileItem>
  /** Shown where there are none. */
  placeholder: InfoMessageProps
}

const Failure = withModuleLang()(({ label }: LangProps) => label(getFailureText()))

const pictureAndLine: Partial<TileItem> = { description: '–', imgElement: <div /> }
const longTitle = 'What is on '.repeat(10)

/** What a module has to show on the home page. It has its size from the start, so that nothing moves. */
export const WidgetCarousel = ({
  items,
  hasFailed,
  usualTile = pictureAndLine,
  placeholder,
  linkText,
  ...carousel
}: WidgetCarouselProps) => {
  const tiles = items?.length ? items : undefined
  const isEmpty = !tiles && (items !== undefined || hasFailed)
  return (
    <div
      className={clsx(styles.widget, !tiles && styles.waiting, isEmpty && styles.empty)}
      aria-busy={!items && !hasFailed}
    >
      <Carousel
        {...carousel}
        linkText={tiles && linkText}
        items={tiles ?? ['1', '2'].map(id => ({ ...usualTile, id, title: longTitle }))}
        tilesStyle="large"
      />
      {isEmpty && (
        <div className={styles.message}>
          <InfoMessage {...placeholder} {...(!items && { title: <Failure /> })} />
        </div>
      )}
    </div>
  )
}
