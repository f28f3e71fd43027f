import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'

const View = ({
  onRetry,
  label,
}: { onRetry: () => void } & LangProps<'Order', 'OldMenuNotice'>) => (
  <Notification
    look={NotificationLook.ERROR}
    title={label('Ref: Menu may have changed')}
    actions={[{ id: 'retry', onClick: onRetry, children: label('retry', capitalize) }]}
  >
    {label('Ref: Menu could not be loaded again')}
  </Notification>
)

/** Stands above dishes that nobody should rely on: what is in them may have changed. */
export const OldMenuNotice = withLang(['OldMenuNotice'])(View)
