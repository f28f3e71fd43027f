/*
 * Lays out a tile: picture, corner, chips and title, description and tags, then actions, price and
 * children, each of them left out when there is nothing to show. The click handler and the link go
 * to the lead within the title and not to the surrounding element, so that buttons in the tile
 * needn't sit inside another button or link. The id of the title ties the corner and the action
 * buttons to the tile they belong to. Nothing is kept between renders.
 */
import clsx from 'clsx'
import { type ComponentProps, type MouseEventHandler, type ReactNode, use, useId } from 'react'
import { Title, TitleSize } from '@/components/atoms/Title/Title'
import { TileLead } from '@/components/molecules/TileLead/TileLead'
import lead from '@/components/molecules/TileLead/TileLead.module.css'
import { TileTagContext } from '@/components/molecules/TileLead/TileTagContext'
import styles from './Tile.module.css'
import { type TileAction, TileActions } from './TileActions'
import { TagVariant, type TileTag, TileTags } from './TileTags'
import { TileVariant } from './TileVariant'

/**
 * Other attributes of a div go to the inner element, not to the outer one that has the size class.
 * The title is left out of them because here it may be any node, and the click handler because it
 * is meant for the lead.
 */
export interface TileProps extends Omit<ComponentProps<'div'>, 'title' | 'onClick'> {
  title: ReactNode
  /**
   * Gives the title the one-line style; the description has a switch of its own.
   */
  oneLineTile?: boolean
  variant?: TileVariant
  description?: ReactNode
  oneLineDescription?: boolean
  /** Above the children, such as a price. */
  childText?: ReactNode
  /** What `childText` was before. */
  strikethroughChildText?: ReactNode
  image?: ReactNode
  /**
   * Plain content unless `onCornerClick` is given, so a mere mark, such as a star, adds no button.
   */
  cornerContent?: ReactNode
  isHighlight?: boolean
  /**
   * Stand above the title, whereas `tags` come below the description. The name serves as the key
   * and has to be unique within its list.
   */
  chips?: TileTag[]
  /** Shown beside the chips, but as tags. */
  stickers?: TileTag[]
  tags?: TileTag[]
  /**
   * Up to two are shown as buttons. With three or more only the first is, and the others wait in a
   * list, so the most important one belongs in front.
   */
  actions?: TileAction[]
  /** What the whole tile opens, but for its actions and children. */
  linkPath?: string
  /** Instead of a link. */
  onClick?: MouseEventHandler
  /**
   * Makes the corner a button of its own; without it a click there counts for the tile.
   */
  onCornerClick?: MouseEventHandler
  /**
   * Names the button of the further actions in place of the translated text; without effect for up
   * to two actions.
   */
  moreActionText?: string
}

/** The compact tile of lists that draw their own items. */
export const Tile = ({
  title,
  oneLineTile = false,
  variant = TileVariant.STANDARD,
  description,
  oneLineDescription = false,
  childText,
  strikethroughChildText,
  image,
  cornerContent,
  isHighlight = false,
  chips = [],
  stickers = [],
  tags = [],
  actions = [],
  linkPath,
  onClick,
  onCornerClick,
  moreActionText,
  className,
  children,
  ...props
}: TileProps) => {
  // Made here and not taken from the props, so that two tiles with the same title still have
  // different ids.
  const titleId = useId()
  // The surroundings choose the element of the title, so a tile can fit the headings above it
  // without a prop.
  const tag = use(TileTagContext)
  return (
    <div className={styles.size}>
      <div
        {...props}
        className={clsx(
          lead.host,
          styles.tile,
          styles[variant],
          isHighlight && styles.highlight,
          className,
        )}
      >
        {image && <div className={styles.image}>{image}</div>}
        {cornerContent &&
          (onCornerClick ? (
            <button
              type="button"
              aria-describedby={titleId}
              className={styles.corner}
              onClick={onCornerClick}
            >
              {cornerContent}
            </button>
          ) : (
            <div className={styles.corner}>{cornerContent}</div>
          ))}
        <div className={styles.details}>
          <div className={styles.head}>
            {chips.length + stickers.length > 0 && (
              <div className={styles.tags}>
                <TileTags tags={chips} variant={TagVariant.CHIP} />
                <TileTags tags={stickers} variant={TagVariant.TAG} />
              </div>
            )}
            <Title
              id={titleId}
              tag={tag}
              size={TitleSize.BODYMBOLD}
              className={clsx(oneLineTile && styles.oneLine)}
            >
              <TileLead to={linkPath} isButton={Boolean(onClick)} onClick={onClick}>
                {title}
              </TileLead>
            </Title>
          </div>
          <div className={styles.body}>
            {description && (
              <p
                className={clsx(
                  'bodySDefault',
                  // What has parts says itself which of them may be cut.
                  typeof description === 'string' && lead.lines,
                  oneLineDescription && styles.oneLine,
                )}
              >
                {description}
              </p>
            )}
            {tags.length > 0 && (
              <div className={styles.tags}>
                <TileTags tags={tags} variant={TagVariant.TAG} />
              </div>
            )}
          </div>
        </div>
        {actions.length > 0 && (
          <div className={styles.actions}>
            <TileActions titleId={titleId} actions={actions} moreActionText={moreActionText} />
          </div>
        )}
        {(childText || children) && (
          <div className={styles.children}>
            {childText && (
              <div className={styles.price}>
                <span className="bodySBold">{childText}</span>
                {strikethroughChildText && <s className="bodySDefault">{strikethroughChildText}</s>}
              </div>
            )}
            {children}
          </div>
        )}
      </div>
    </div>
  )
}
