import type { ServiceRequestDraft } from '../types/ServiceRequestDraft'

/** Where something is wanted, chosen or typed; empty as long as nobody has said it. */
export const getPlaceName = ({
  myLocation,
  roomText,
  buildingText = '',
}: Pick<ServiceRequestDraft, 'myLocation' | 'roomText' | 'buildingText'>) =>
  myLocation?.title ?? [roomText.trim(), buildingText.trim()].filter(Boolean).join(', ')
