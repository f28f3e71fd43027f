import { split } from './split'
import { TileGroup, type TileGroupProps } from './TileGroup'
import styles from './TileGroup.module.css'
import type { TileItem } from './types'
import { useKeptHeight } from './useKeptHeight'

/**
 * The browser skips the groups that are off the screen: with single tiles that costs more than it
 * saves, and large ones hold up the scrolling when they come. Full rows of two or three.
 */
export const groupSize = 6

/** Groups that the browser skips together as long as none of them is near the screen. */
export const TileBlock = <Item extends TileItem>({
  items,
  name,
  ...settings
}: TileGroupProps<Item>) => (
  <div className={styles.block} {...useKeptHeight(name, `${items.length * 8}rem`)}>
    {split(items, groupSize).map((group, index) => (
      <TileGroup key={index} name={`${name} ${index}`} items={group} {...settings} />
    ))}
  </div>
)
