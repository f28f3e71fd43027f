/*
 * Marks a menu with up to two tags.
 */
import { QrCodeIcon } from '@/components/atoms/Icons/QrCodeIcon'
import { ViewIcon } from '@/components/atoms/Icons/ViewIcon'
import { TagVariant, TileTags } from '@/components/organisms/Tile/TileTags'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import type { OrderMenu } from '../../types/OrderMenu'

/**
 * The two conditions are independent: a menu for scanning that can't be ordered gets both tags,
 * and an orderable one without scanning gets an empty list.
 */
const View = ({ menu, label }: { menu: OrderMenu } & LangProps<'Order', 'MenuTile'>) => (
  <TileTags
    variant={TagVariant.TAG}
    tags={[
      ...(menu.isScanAndGo ? [{ name: label('Ref: Scan&Go'), icon: <QrCodeIcon /> }] : []),
      ...(menu.isOrderable ? [] : [{ name: label('Ref: View only'), icon: <ViewIcon /> }]),
    ]}
  />
)

/** What is special about a menu. */
export const MenuTags = withLang(['MenuTile'])(View)
