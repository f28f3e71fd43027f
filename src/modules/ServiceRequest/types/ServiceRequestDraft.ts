import type { AttachedFile } from '@/components/molecules/Attachments/AttachedFile'
import type { PreferredLocation } from '@/modules/Core/types/UserContext'
import type { RequestLocation } from './RequestLocation'

/** One of the site, or the user's own, whose level is not known. */
export type Place = RequestLocation | PreferredLocation

/** A request as long as it is being written. */
export interface ServiceRequestDraft {
  /** The place is to become the user's preferred one. */
  isPreferredLocationCheckboxChecked: boolean
  myLocation?: Place
  /** A place that was typed. */
  roomText: string
  buildingText?: string
  /** The id of the site where the place is. */
  site: string
  title: string
  description: string
  category: string
  phoneNumber: string
  /** The person affected; empty for the user. */
  raisedFor: { value: string; label: string }
  attachments: AttachedFile[]
}
