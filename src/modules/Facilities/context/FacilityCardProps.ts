/*
 * The props that the cards about one facility have in common.
 */
import type { Label } from '@/helpers/languages/types'
import type { Facility } from '../types/Facility'

export interface FacilityCardProps {
  facility: Facility
  label: Label
}
