/*
 * Strokes lucide's Utensils node data at the default weight of 1.5.
 */
import { Utensils } from 'lucide'
import { createIcon } from './createIcon'

export const RestaurantIcon = createIcon({ lines: Utensils })
