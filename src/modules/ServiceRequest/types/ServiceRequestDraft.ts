import type { AttachedFile } from '@/components/molecules/Attachments/AttachedFile'
import type { PreferredLocation } from '@/modules/Core/types/UserContext'
import type { RequestLocation } from './RequestLocation'

/** A request as long as it is being written. */
export interface ServiceRequestDraft {
  /** The place is to become the user's preferred one. */
  isPreferredLocationCheckboxChecked: boolean
  /** One of the site, the user's own, or one that has only a title. */
  myLocation?: RequestLocation | PreferredLocation | { id?: undefined; title: string }
  /** A place that was typed. */
  roomText: string
  buildingText?: string
  /** Its id, where the user chooses it. */
  site?: string
  title: string
  description: string
  category: string
  phoneNumber: string
  /** The person affected; empty for the user. */
  raisedFor: { value: string; label: string }
  templateId: string
  attachments: AttachedFile[]
}
