/*
 * Wraps the default page: a title, a back link and actions become the settings of its title bar
 * and bottom bar, and all other props pass through.
 */
import type { ReactNode } from 'react'
import { type BottomBarAction, BottomBarType } from '@/components/organisms/ActionsBar/types'
import { CaptionType } from '@/components/organisms/TitleBar/CaptionType'
import { DefaultPage, type DefaultPageProps } from '../DefaultPage/DefaultPage'

/**
 * Both bars are taken out of the inherited props because they are built here from the simpler ones
 * below.
 */
export interface TitledPageProps extends Omit<DefaultPageProps, 'titleBar' | 'bottomBar'> {
  /** Without a title the page has no title bar; an empty one counts. */
  title?: ReactNode
  hasBackLink?: boolean
  actions?: BottomBarAction[]
  actionsBarTopContent?: ReactNode
}

export const TitledPage = ({
  title,
  hasBackLink = true,
  actions,
  actionsBarTopContent,
  ...page
}: TitledPageProps) => (
  <DefaultPage
    {...page}
    titleBar={
      title === undefined
        ? undefined
        : { captionType: CaptionType.DISPLAY_PAGE_TITLE, title, hideBackButton: !hasBackLink }
    }
    bottomBar={{ type: BottomBarType.ACTIONS_BAR, actions, topContent: actionsBarTopContent }}
  />
)
