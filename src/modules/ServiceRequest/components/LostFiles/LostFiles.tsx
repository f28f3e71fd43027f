/*
 * Shows an error notification while the draft is marked as having had files but holds none. As
 * soon as a file is attached again, the condition fails and the notification disappears.
 */
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import type { ServiceRequestDraft } from '../../types/ServiceRequestDraft'

interface LostFilesProps {
  draft: Pick<ServiceRequestDraft, 'attachments' | 'hadFiles'>
  /**
   * Dismissing passes on an empty list, the same content the draft already has. The notification
   * has no state of its own here, so its condition depends on the draft that comes back.
   */
  onChange: (changes: Pick<ServiceRequestDraft, 'attachments'>) => void
}

const View = ({
  draft: { attachments, hadFiles },
  onChange,
  label,
}: LostFilesProps & LangProps<'ServiceRequest'>) =>
  hadFiles && attachments.length === 0 ? (
    <Notification
      look={NotificationLook.ERROR}
      dismissable
      onDismiss={() => onChange({ attachments: [] })}
    >
      {label('Ref: Files lost')}
    </Notification>
  ) : null

/** Asks for the files again that a reload has taken from a draft. */
export const LostFiles = withLang()(View)
