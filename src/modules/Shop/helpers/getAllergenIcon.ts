/*
 * Finds the icon that belongs to the name of an allergen. A table pairs each icon with the
 * spellings that lead to it, and the lookup goes through its rows from the top. A further spelling
 * belongs in the row of its icon, in lower case: only the name that is asked for is lowered, so
 * 'Milk' in the table would never be found.
 */
import { AllergenCeleryIcon } from '@/components/atoms/Icons/AllergenCeleryIcon'
import { AllergenCrustaceanIcon } from '@/components/atoms/Icons/AllergenCrustaceanIcon'
import { AllergenEggIcon } from '@/components/atoms/Icons/AllergenEggIcon'
import { AllergenFishIcon } from '@/components/atoms/Icons/AllergenFishIcon'
import { AllergenGlutenIcon } from '@/components/atoms/Icons/AllergenGlutenIcon'
import { AllergenLupinIcon } from '@/components/atoms/Icons/AllergenLupinIcon'
import { AllergenMilkIcon } from '@/components/atoms/Icons/AllergenMilkIcon'
import { AllergenMolluscIcon } from '@/components/atoms/Icons/AllergenMolluscIcon'
import { AllergenMustardIcon } from '@/components/atoms/Icons/AllergenMustardIcon'
import { AllergenNutsIcon } from '@/components/atoms/Icons/AllergenNutsIcon'
import { AllergenPeanutIcon } from '@/components/atoms/Icons/AllergenPeanutIcon'
import { AllergenSesameIcon } from '@/components/atoms/Icons/AllergenSesameIcon'
import { AllergenSoyBeanIcon } from '@/components/atoms/Icons/AllergenSoyBeanIcon'
import { AllergenSpicyIcon } from '@/components/atoms/Icons/AllergenSpicyIcon'
import { AllergenSulphitesIcon } from '@/components/atoms/Icons/AllergenSulphitesIcon'
import type { IconComponent } from '@/components/atoms/Icons/createIcon'

/** The names that the kitchens use, in lower case. */
const icons: [names: string[], icon: IconComponent][] = [
  [['peanut', 'peanuts', 'arrachid'], AllergenPeanutIcon],
  [['celery'], AllergenCeleryIcon],
  [['crustacean', 'crustaceans'], AllergenCrustaceanIcon],
  [['egg', 'eggs'], AllergenEggIcon],
  [['fish'], AllergenFishIcon],
  [['cereals containing gluten', 'gluten', 'wheat'], AllergenGlutenIcon],
  [['lupin'], AllergenLupinIcon],
  [['milk'], AllergenMilkIcon],
  [['mollusc', 'molluscs', 'shellfish'], AllergenMolluscIcon],
  [['mustard'], AllergenMustardIcon],
  [['nut', 'nuts', 'treenuts'], AllergenNutsIcon],
  [['sesame'], AllergenSesameIcon],
  [
    ['so2', 'sulfure dioxyde', 'sulfure', 'sulphites', 'sulphur dioxide & sulphites'],
    AllergenSulphitesIcon,
  ],
  [['soybean'], AllergenSoyBeanIcon],
  [['spicy'], AllergenSpicyIcon],
]

/**
 * Apart from upper and lower case the whole name has to match: 'Nuts' gives the nuts icon, but
 * 'hazelnuts' or 'nuts ' with a space gives undefined, and callers have to expect that. Where two
 * rows had the same name, the upper one would win.
 */
export const getAllergenIcon = (name: string) =>
  icons.find(([names]) => names.includes(name.toLowerCase()))?.[1]
