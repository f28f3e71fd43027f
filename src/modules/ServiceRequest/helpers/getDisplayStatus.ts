import { getOwn } from '@/helpers/records/getOwn'
import { statusMap } from '../config/statusMap'
import type { ServiceRequestItem } from '../types/ServiceRequestItem'

/** Nothing for a status that only the back end understands. */
export const getDisplayStatus = ({ currentStatus = '' }: ServiceRequestItem) =>
  getOwn(statusMap, currentStatus.toLowerCase())
