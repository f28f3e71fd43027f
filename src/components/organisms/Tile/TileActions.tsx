import { Fragment, type ReactNode } from 'react'
import { Button, ButtonLook, type ButtonProps } from '@/components/atoms/Button/Button'
import { MoreActions } from './MoreActions'

export interface TileAction extends Omit<ButtonProps, 'name'> {
  /** Names the action: for screen readers beside its icon, for everybody in the list of further ones. */
  name: string
  icon: ReactNode
  /** Shown instead of a button. */
  customAction?: ReactNode
}

interface TileActionsProps {
  /** Of what the actions are for: each tile of a list has the same ones. */
  titleId: string
  actions: TileAction[]
  moreActionText?: string
}

/** The tile has room for two buttons: of more actions all but the first wait behind one of them. */
export const TileActions = ({ titleId, actions, moreActionText }: TileActionsProps) => {
  const [, ...others] = actions
  const hasMore = actions.length > 2
  return (
    <>
      {hasMore && <MoreActions titleId={titleId} actions={others} text={moreActionText} />}
      {actions.slice(0, hasMore ? 1 : 2).map(({ name, icon, customAction, ...settings }) => (
        <Fragment key={name}>
          {customAction ?? (
            <Button
              look={ButtonLook.TERTIARY}
              srOnlyText={name}
              aria-describedby={titleId}
              {...settings}
            >
              {icon}
            </Button>
          )}
        </Fragment>
      ))}
    </>
  )
}
