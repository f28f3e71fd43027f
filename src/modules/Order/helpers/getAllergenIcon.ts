/*
 * Finds the icon for a kind of allergen given as plain text. A table holds the icon of every kind
 * in AllergenType, and the lookup goes through getOwn because the text may be something the table
 * doesn't list. Where that yields nothing, the warning sign takes its place, so callers get an
 * icon in either case and need no check of their own.
 */
import { AllergenAlcoholIcon } from '@/components/atoms/Icons/AllergenAlcoholIcon'
import { AllergenBeefIcon } from '@/components/atoms/Icons/AllergenBeefIcon'
import { AllergenCeleryIcon } from '@/components/atoms/Icons/AllergenCeleryIcon'
import { AllergenCrustaceanIcon } from '@/components/atoms/Icons/AllergenCrustaceanIcon'
import { AllergenEggIcon } from '@/components/atoms/Icons/AllergenEggIcon'
import { AllergenFishIcon } from '@/components/atoms/Icons/AllergenFishIcon'
import { AllergenGlutamateIcon } from '@/components/atoms/Icons/AllergenGlutamateIcon'
import { AllergenLupinIcon } from '@/components/atoms/Icons/AllergenLupinIcon'
import { AllergenMilkIcon } from '@/components/atoms/Icons/AllergenMilkIcon'
import { AllergenMolluscIcon } from '@/components/atoms/Icons/AllergenMolluscIcon'
import { AllergenMustardIcon } from '@/components/atoms/Icons/AllergenMustardIcon'
import { AllergenNutsIcon } from '@/components/atoms/Icons/AllergenNutsIcon'
import { AllergenPeanutIcon } from '@/components/atoms/Icons/AllergenPeanutIcon'
import { AllergenPorkIcon } from '@/components/atoms/Icons/AllergenPorkIcon'
import { AllergenPoultryIcon } from '@/components/atoms/Icons/AllergenPoultryIcon'
import { AllergenSesameIcon } from '@/components/atoms/Icons/AllergenSesameIcon'
import { AllergenSoyBeanIcon } from '@/components/atoms/Icons/AllergenSoyBeanIcon'
import { AllergenSulphitesIcon } from '@/components/atoms/Icons/AllergenSulphitesIcon'
import { AllergenWarningIcon } from '@/components/atoms/Icons/AllergenWarningIcon'
import type { IconComponent } from '@/components/atoms/Icons/createIcon'
import { GlutenIcon } from '@/components/atoms/Icons/GlutenIcon'
import { getOwn } from '@/helpers/records/getOwn'
import type { AllergenType } from '../types/AllergenType'

/**
 * The Record type demands an entry for each AllergenType, so a kind added there fails the type
 * check until it has an icon here. Related kinds share one: wheat, rye, oats, barley, spelt and
 * kamut show the gluten icon, and the tree nuts show the nuts icon, while Peanut has its own.
 * Shellfish goes with the molluscs, not the crustaceans. Other and Strains are known kinds that
 * show the same warning sign as an unknown one.
 */
const icons: Record<AllergenType, IconComponent> = {
  Peanut: AllergenPeanutIcon,
  Celery: AllergenCeleryIcon,
  Crustaceans: AllergenCrustaceanIcon,
  Eggs: AllergenEggIcon,
  Fish: AllergenFishIcon,
  Gluten: GlutenIcon,
  Wheat: GlutenIcon,
  Rye: GlutenIcon,
  Oats: GlutenIcon,
  Barley: GlutenIcon,
  Spelt: GlutenIcon,
  Kamut: GlutenIcon,
  Lupin: AllergenLupinIcon,
  Milk: AllergenMilkIcon,
  Molluscs: AllergenMolluscIcon,
  Shellfish: AllergenMolluscIcon,
  Mustard: AllergenMustardIcon,
  Nuts: AllergenNutsIcon,
  Treenuts: AllergenNutsIcon,
  PecanNuts: AllergenNutsIcon,
  Almonds: AllergenNutsIcon,
  Hazelnuts: AllergenNutsIcon,
  Walnuts: AllergenNutsIcon,
  Cashews: AllergenNutsIcon,
  MacadamiaNuts: AllergenNutsIcon,
  BrazilNuts: AllergenNutsIcon,
  PistachioNuts: AllergenNutsIcon,
  QueenslandNuts: AllergenNutsIcon,
  Sesame: AllergenSesameIcon,
  Sulphites: AllergenSulphitesIcon,
  Soybean: AllergenSoyBeanIcon,
  Pork: AllergenPorkIcon,
  Poultry: AllergenPoultryIcon,
  Beef: AllergenBeefIcon,
  Alcohol: AllergenAlcoholIcon,
  MSG: AllergenGlutamateIcon,
  Other: AllergenWarningIcon,
  Strains: AllergenWarningIcon,
}

/** Stands for a kind of allergen; one that the app doesn't know gets a warning sign. */
export const getAllergenIcon = (kind: string) => getOwn(icons, kind) ?? AllergenWarningIcon
