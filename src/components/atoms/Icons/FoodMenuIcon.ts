/*
 * Lucide's Soup, hidden from assistive technology until a name is passed.
 */
import { Soup } from 'lucide'
import { createIcon } from './createIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const FoodMenuIcon = withAccessibleIcon(createIcon({ lines: Soup }))
