/*
 * Provides the blank draft of a request. It has no myLocation, and ConfirmContainer takes its
 * empty raisedFor where nobody is asked for an affected person.
 */
import type { ServiceRequestDraft } from '../types/ServiceRequestDraft'

export const defaultSR: ServiceRequestDraft = {
  isPreferredLocationCheckboxChecked: false,
  roomText: '',
  site: '',
  title: '',
  description: '',
  category: '',
  phoneNumber: '',
  raisedFor: { value: '', label: '' },
  attachments: [],
}
