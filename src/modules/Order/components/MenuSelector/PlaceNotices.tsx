import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'

interface PlaceNoticesProps {
  /** The location of the link is unknown, or the user may not go there. */
  isRefused: boolean
  /** The article of the link is on none of the menus. */
  isArticleUnknown: boolean
  /** Nobody could be asked for the job on which the prices depend. */
  areTiersMissing: boolean
}

const View = ({
  isRefused,
  isArticleUnknown,
  areTiersMissing,
  label,
}: PlaceNoticesProps & LangProps<'Order', 'MenuSelector' | 'ProductsList'>) => (
  <>
    {isRefused && (
      <Notification
        look={NotificationLook.ERROR}
        title={label('Ref: Unknown location')}
        dismissable
      >
        {label('Ref: Menus of current location')}
      </Notification>
    )}
    {isArticleUnknown && (
      <Notification
        look={NotificationLook.ERROR}
        title={label('Ref: Product Not Matched')}
        dismissable
      />
    )}
    {areTiersMissing && (
      <Notification look={NotificationLook.ERROR} title={label('Ref: Missing jobs')} dismissable />
    )}
  </>
)

/** Says why the menus are not quite those that one was looking for. */
export const PlaceNotices = withLang(['MenuSelector', 'ProductsList'])(View)
