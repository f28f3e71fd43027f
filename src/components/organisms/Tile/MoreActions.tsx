/*
 * Draws a button that opens the actions of a tile as a list of full-width buttons. The browser
 * itself opens and closes that list, as a popover found by its id, so no open state is kept here.
 * A click on an entry closes the list and then runs the action.
 */
import { useId, useRef } from 'react'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { MoreHorizontalIcon } from '@/components/atoms/Icons/MoreHorizontalIcon'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import styles from './MoreActions.module.css'
import type { TileAction } from './TileActions'

interface MoreActionsProps extends LangProps {
  titleId: string
  actions: TileAction[]
  text?: string
}

const View = ({ titleId, actions, text, label }: MoreActionsProps) => {
  // Ties the button to its own list, since many tiles of a page may have one.
  const id = useId()
  const list = useRef<HTMLDivElement>(null)
  return (
    <>
      <Button
        look={ButtonLook.TERTIARY}
        srOnlyText={text ?? label('more actions')}
        aria-describedby={titleId}
        popoverTarget={id}
      >
        <MoreHorizontalIcon />
      </Button>
      <div ref={list} id={id} popover="auto" className={styles.list}>
        {actions.map(({ name, icon, onClick }) => (
          <Button
            key={name}
            look={ButtonLook.TERTIARY}
            fullWidth
            onClick={event => {
              // On older phones it is always open.
              list.current?.hidePopover?.()
              // Comes after the closing, so an entry without a handler still closes the list.
              onClick?.(event)
            }}
          >
            <span className={styles.entry}>
              {icon}
              {name}
            </span>
          </Button>
        ))}
      </div>
    </>
  )
}

export const MoreActions = withModuleLang()(View)
