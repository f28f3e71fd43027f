/*
 * Shows a row of tiles that the browser can scroll by itself, until a slider, loaded only when
 * there are more tiles than fit, takes over. The window's width decides how many fit; from that
 * follow the tile width, the link to all and the need for a slider. The slider works on an element
 * rendered here, so it can start only once that element is in the page.
 */
import { lazy, Suspense, useState } from 'react'
import { Link } from '@/components/atoms/Link/Link'
import { Title, TitleTag } from '@/components/atoms/Title/Title'
import { TileTagContext } from '@/components/molecules/TileLead/TileTagContext'
import { CardTile, type CardTileProps } from '@/components/organisms/CardTile/CardTile'
import type { TileItem } from '@/components/organisms/TilesList/types'
import { decodeEntities } from '@/helpers/html/decodeEntities'
import styles from './Carousel.module.css'
import { mostTiles } from './mostTiles'
import { useSlides } from './useSlides'

// Without it the browser scrolls the tiles.
const Slider = lazy(() => import('./Slider').catch(() => ({ default: () => null })))

export interface CarouselProps {
  id: string
  title?: string
  /** The text and the page of the link to all items, which shows when some are out of sight. */
  linkText?: string
  linkPath?: string
  items: TileItem[]
  tilesStyle?: CardTileProps['type']
  maxItemsNum?: number
  /** The item that comes first; those before it follow at the end. */
  activeIndex?: number
}

/**
 * Between 3 tiles there are 2 gaps, so each is (100% - 2 gaps) / 3 wide. With 1.8 a part of the
 * second tile shows.
 */
const getTileWidth = (shown: number) => `calc((100% - ${shown - 1} * var(--tile-gap)) / ${shown})`

/** A row of tiles to leaf through. */
export const Carousel = ({
  id,
  title,
  linkText,
  linkPath = '',
  items,
  tilesStyle,
  maxItemsNum,
  activeIndex = 0,
}: CarouselProps) => {
  const { shown, ...slides } = useSlides()
  // State and not a ref object: setting it renders again, and only then can the slider get the
  // element.
  const [viewport, setViewport] = useState<HTMLDivElement | null>(null)
  // With || a 0 also means the usual number.
  const tiles = items.slice(0, maxItemsNum || mostTiles)
  // Stands after the hooks, which must run in every render, and before the remainder, which would
  // be NaN for no tiles.
  if (!tiles.length) return null

  // An index past the end wraps around: 14 with 12 tiles starts at the third.
  const first = activeIndex % tiles.length
  // Counts the tiles after the cut: items left out by maxItemsNum do not bring the link.
  const hasMore = tiles.length > shown
  const arrowsPlace = slides.hasArrows && <div className={styles.arrows} />
  return (
    <div id={id} className={`carousel ${styles.carousel}`}>
      {title && (
        <div className={`above ${styles.above}`}>
          <Title tag={TitleTag.H2}>{decodeEntities(title)}</Title>
          {linkText && hasMore && (
            <span className="see-all">
              <Link to={linkPath} className={`bodyMLink ${styles.link}`}>
                {linkText}
              </Link>
            </span>
          )}
        </div>
      )}
      {hasMore && (
        <Suspense fallback={arrowsPlace}>
          {viewport ? <Slider viewport={viewport} {...slides} /> : arrowsPlace}
        </Suspense>
      )}
      <div ref={setViewport} className={styles.viewport}>
        <TileTagContext value={title ? TitleTag.H3 : TitleTag.H2}>
          <ul className={styles.tiles} style={{ gridAutoColumns: getTileWidth(shown) }}>
            {[...tiles.slice(first), ...tiles.slice(0, first)].map(({ key, ...tile }) => (
              <li key={key ?? tile.id}>
                <CardTile {...tile} type={tilesStyle} />
              </li>
            ))}
          </ul>
        </TileTagContext>
      </div>
    </div>
  )
}
