/*
 * Draws a bar from a config object: the label first, then buttons or custom content, as `type`
 * says. Without a `position` it stays in view, since only `STATIC` turns that off.
 */
import { Bar } from './Bar'
import { BottomBarActions } from './BottomBarActions'
import { type BottomBarConfig, BottomBarPosition, BottomBarType } from './types'

export const BottomBar = ({ bottomBar }: { bottomBar: BottomBarConfig }) => (
  <Bar isDynamic={bottomBar.position !== BottomBarPosition.STATIC}>
    {bottomBar.label && <div className="bodySBold mb-S">{bottomBar.label}</div>}
    {bottomBar.type === BottomBarType.ACTIONS_BAR && <BottomBarActions {...bottomBar} />}
    {bottomBar.type === BottomBarType.CUSTOM_BAR && bottomBar.children}
  </Bar>
)
