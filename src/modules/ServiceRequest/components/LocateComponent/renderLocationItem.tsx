/*
 * Renders one place of the location list: its name as the tile's main tap target, its surroundings
 * below, and buttons to choose or open it. The surroundings are the title without the leading name
 * and the commas and spaces after it; a title that doesn't begin with the name keeps its full
 * wording.
 */
import clsx from 'clsx'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { ButtonSize } from '@/components/atoms/Button/ButtonSize'
import { ChevronRightIcon } from '@/components/atoms/Icons/ChevronRightIcon'
import { FileTreeIcon } from '@/components/atoms/Icons/FileTreeIcon'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { TileLead } from '@/components/molecules/TileLead/TileLead'
import lead from '@/components/molecules/TileLead/TileLead.module.css'
import type { Label } from '@/helpers/languages/types'
import type { Place } from '../../types/ServiceRequestDraft'
import styles from './LocationItem.module.css'

interface LocationItemOptions {
  /**
   * LocateComponent sets this for each place without children, and for the others from lowestLevel
   * on. With a lowestLevel of 3, a floor at level 2 that has rooms can only be opened.
   */
  canSelect: boolean
  hasChildren: boolean
  /**
   * Shared by the Select button and, where canSelect is true, the tap on the name.
   */
  onSelect: () => void
  /**
   * Also answers the tap on the name when the place can't be chosen.
   */
  onNavigate: () => void
  label: Label<'Ref: Select' | 'Ref: Navigate'>
}

/** What the place lies in: "Floor 2, House A" of "Room 4, Floor 2, House A". */
const getSurroundings = ({ name, title }: Place) =>
  (title.startsWith(name) ? title.slice(name.length) : title).replace(/^[,\s]+/, '')

/** A place that can be chosen, opened, or both. A tap chooses it, where that is possible. */
export const renderLocationItem = (
  place: Place,
  { canSelect, hasChildren, onSelect, onNavigate, label }: LocationItemOptions,
) => (
  <div className={clsx(lead.host, styles.item)}>
    <div className={styles.text}>
      <Title tag={TitleTag.H3} size={TitleSize.BODYMBOLD}>
        <TileLead isButton onClick={canSelect ? onSelect : onNavigate}>
          {place.name}
        </TileLead>
      </Title>
      <p className="bodySDefault">{getSurroundings(place)}</p>
    </div>
    <div className={styles.actions}>
      {canSelect && (
        <Button
          look={ButtonLook.PRIMARY}
          size={ButtonSize.SMALL}
          suffix={ChevronRightIcon}
          srOnlyText={place.name}
          onClick={onSelect}
        >
          {label('Ref: Select')}
        </Button>
      )}
      {hasChildren && (
        <Button
          look={ButtonLook.SECONDARY_INLINE}
          size={ButtonSize.SMALL}
          suffix={FileTreeIcon}
          srOnlyText={place.name}
          onClick={onNavigate}
        >
          {label('Ref: Navigate')}
        </Button>
      )}
    </div>
  </div>
)
