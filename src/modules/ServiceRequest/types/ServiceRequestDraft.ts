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
  /** There were files: they don't outlive the page. */
  hadFiles?: boolean
  /**
   * It has left, and no answer has come so far: it may have arrived. If the list was known, these
   * are the requests of the same title that were in it.
   */
  sent?: { listedBefore?: string[] }
}
