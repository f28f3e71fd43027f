/*
 * Second name for AllergenGlutenIcon: the same component, not a copy.
 */
import { AllergenGlutenIcon } from './AllergenGlutenIcon'

export const GlutenIcon = AllergenGlutenIcon
