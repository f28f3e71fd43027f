/*
 * Draws a tile from a picture, up to three texts, and actions at its side or in its corner. The
 * first text becomes the lead, the link or button that stands for the whole tile, while the outer
 * element hears the clicks that rise from it and from the actions. Title and actions share an id,
 * by which each action is described. The component is memoized with a shallow comparison, so
 * objects, arrays or handlers made anew by the parent make it render again.
 */
import clsx from 'clsx'
import {
  type ComponentProps,
  type MouseEventHandler,
  memo,
  type ReactNode,
  use,
  useId,
} from 'react'
import {
  ImageWithFallback,
  type TileImageInfo,
} from '@/components/atoms/StoredImage/ImageWithFallback'
import { Title, TitleSize } from '@/components/atoms/Title/Title'
import { TileLead } from '@/components/molecules/TileLead/TileLead'
import lead from '@/components/molecules/TileLead/TileLead.module.css'
import { TileTagContext } from '@/components/molecules/TileLead/TileTagContext'
import { decodeEntities } from '@/helpers/html/decodeEntities'
import styles from './CardTile.module.css'
import { CardTileAction, type HighlightedAction } from './CardTileAction'
import { type BannerInfo, CardTileBanner } from './CardTileBanner'
import { CardTileCorner, type CornerAction } from './CardTileCorner'

/**
 * The two capture handlers go to the box around the texts, not to the whole tile. They run before
 * the lead's own handlers, so they can stop a click there before it gets to the lead.
 */
export interface CardTileProps
  extends Pick<ComponentProps<'div'>, 'onClickCapture' | 'onMouseDownCapture'> {
  /**
   * HTML entities in it are decoded: "Fish &amp; chips" shows as "Fish & chips". Strings in
   * `description` and `addendum` are treated alike.
   */
  title?: string
  description?: ReactNode
  /** Stands out below the description, such as a price or a state. */
  addendum?: ReactNode
  /** What a click on the text or the picture opens. */
  linkPath?: string
  /** Gets every click on the tile, those on its actions included. */
  tileAction?: MouseEventHandler
  type?: 'default' | 'large'
  look?: 'default' | 'toast'
  longTileTextVisible?: boolean
  /**
   * Concerns the title only and has no effect without one.
   */
  centeredTitleY?: boolean
  /**
   * Is enough by itself to make room for the picture, even without `imgInfo` or `imgElement`.
   */
  bannerInfo?: BannerInfo
  imgInfo?: TileImageInfo
  /** Shown where there is no picture. */
  imgElement?: ReactNode
  highlightedActions?: HighlightedAction[]
  /**
   * A class name for the element around the actions, not for each action.
   */
  highlightedActionsInheritStyle?: string
  cornerAction?: CornerAction
}

/**
 * Only plain strings can hold entities to decode; elements and other nodes pass through untouched.
 */
const toContent = (text: ReactNode) => (typeof text === 'string' ? decodeEntities(text) : text)

/** The usual tile of lists, carousels and maps. */
export const CardTile = memo(
  ({
    title,
    description,
    addendum,
    linkPath,
    tileAction,
    type = 'default',
    look = 'default',
    longTileTextVisible = false,
    centeredTitleY = false,
    bannerInfo,
    imgInfo,
    imgElement,
    highlightedActions,
    highlightedActionsInheritStyle,
    cornerAction,
    onClickCapture,
    onMouseDownCapture,
  }: CardTileProps) => {
    // Unique to each tile, so that equal actions in a list, such as "Call", are described by the
    // title of their own tile.
    const titleId = useId()
    // What surrounds the tile chooses the heading's tag through the context, so it can fit the
    // outline of the page.
    const tag = use(TileTagContext)
    // Used once: within the title or, where that is missing or empty, within the description. So a
    // tile has one lead, and the description is drawn as plain text whenever there is a title.
    const leadingText = (
      <TileLead to={linkPath} isButton={Boolean(tileAction)}>
        {toContent(title || description)}
      </TileLead>
    )
    // Goes to the lower of the two texts below the title: to the addendum if there is one, else to
    // the description.
    const lastText = cornerAction && styles.withCorner
    // The click handler sits on the outer element so that one handler serves the lead, the picture
    // and the actions. An action that stopped its click from rising would keep it from
    // `tileAction`.
    return (
      // biome-ignore lint/a11y/useKeyWithClickEvents: the lead is a button or a link, whose clicks rise to here.
      // biome-ignore lint/a11y/noStaticElementInteractions: see above.
      <div
        className={clsx(
          lead.host,
          styles.tile,
          styles[type],
          styles[look],
          description && addendum && styles.dense,
          longTileTextVisible && styles.long,
        )}
        onClick={tileAction}
      >
        {(imgInfo || imgElement || bannerInfo) && (
          <div className={styles.image}>
            <ImageWithFallback imgInfo={imgInfo} imgElement={imgElement} />
            {bannerInfo && <CardTileBanner {...bannerInfo} />}
          </div>
        )}
        <div
          className={styles.text}
          onClickCapture={onClickCapture}
          onMouseDownCapture={onMouseDownCapture}
        >
          {title && (
            <Title
              id={titleId}
              tag={tag}
              size={TitleSize.BODYMBOLD}
              className={clsx(centeredTitleY && styles.centered)}
            >
              {leadingText}
            </Title>
          )}
          {description && (
            <div className={clsx('bodySDefault', styles.comment, !addendum && lastText)}>
              {title ? <span className={lead.lines}>{toContent(description)}</span> : leadingText}
            </div>
          )}
          {addendum && (
            <div className={clsx('bodySBold', styles.addendum, lastText)}>
              {toContent(addendum)}
            </div>
          )}
        </div>
        {highlightedActions && (
          <div className={clsx(styles.actions, highlightedActionsInheritStyle)}>
            {highlightedActions.map((action, index) => (
              <CardTileAction key={index} titleId={titleId} {...action} />
            ))}
          </div>
        )}
        {cornerAction && <CardTileCorner {...cornerAction} />}
      </div>
    )
  },
)
