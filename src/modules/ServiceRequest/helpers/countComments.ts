import type { ServiceRequestMessage } from '../types/ServiceRequestMessage'
import { isSameText } from './isSameText'

/** How often a conversation has the same comment. */
export const countComments = (text: string, messages: ServiceRequestMessage[] = []) =>
  messages.filter(({ description }) => isSameText(description, text)).length
