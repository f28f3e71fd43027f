import clsx from 'clsx'
import { InfoMessage, type InfoMessageProps } from '@/components/atoms/InfoMessage/InfoMessage'
import type { TileItem } from '@/components/organisms/TilesList/types'
import { Carousel, type CarouselProps } from './Carousel'
import styles from './WidgetCarousel.module.css'

interface WidgetCarouselProps extends Omit<CarouselProps, 'items' | 'tilesStyle'> {
  /** Absent until they are known. */
  items: TileItem[] | undefined
  /** Shown where there are none. */
  placeholder: InfoMessageProps
}

/** As large as most tiles are. */
const waiting = ['1', '2'].map(id => ({
  id,
  description: <span className={styles.texts} />,
  imgElement: <div />,
}))

/** What a module has to show on the home page. It has its size from the start, so that nothing moves. */
export const WidgetCarousel = ({
  items,
  placeholder,
  linkText,
  ...carousel
}: WidgetCarouselProps) => {
  const tiles = items?.length ? items : undefined
  const isEmpty = items && !tiles
  return (
    <div className={clsx(styles.widget, isEmpty && styles.empty)} aria-busy={!items}>
      <Carousel
        {...carousel}
        linkText={tiles && linkText}
        items={tiles ?? waiting}
        tilesStyle="large"
      />
      {isEmpty && (
        <div className={styles.message}>
          <InfoMessage {...placeholder} />
        </div>
      )}
    </div>
  )
}
