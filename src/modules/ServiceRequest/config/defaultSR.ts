import type { ServiceRequestDraft } from '../types/ServiceRequestDraft'

export const defaultSR: ServiceRequestDraft = {
  isPreferredLocationCheckboxChecked: false,
  roomText: '',
  title: '',
  description: '',
  category: '',
  phoneNumber: '',
  raisedFor: { value: '', label: '' },
  templateId: '',
  attachments: [],
}
