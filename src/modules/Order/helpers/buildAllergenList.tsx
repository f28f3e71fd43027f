/*
 * Turns allergens into list items with an icon, and gives those among the selected kinds a danger
 * colour and a spoken warning. Matching goes by id, so the translated name doesn't matter.
 */
import type { IconComponent } from '@/components/atoms/Icons/createIcon'
import type { ListItem } from '@/components/organisms/List/ListItem'
import type { MenuAllergen } from '../types/MenuAllergen'
import { getAllergenIcon } from './getAllergenIcon'

const warn =
  (Icon: IconComponent): IconComponent =>
  ({ className, ...props }) => <Icon {...props} className={`${className} icon_danger`} />

/** Names allergens, and marks those that somebody can't eat: `warning` says so to screen readers. */
export const buildAllergenList = (
  allergens: MenuAllergen[],
  selectedAllergens: string[],
  warning: string,
): ListItem[] =>
  allergens.map(({ id: kind, name }) => {
    const icon = getAllergenIcon(kind)
    // The name is part of the id, so two entries of one kind with different names stay apart in
    // the list.
    const id = `${kind} ${name}`
    return selectedAllergens.includes(kind)
      ? {
          id,
          label: name,
          'aria-label': `${name}, ${warning}`,
          labelClassName: 'icon_danger',
          icons: [{ icon: warn(icon) }],
        }
      : { id, label: name, icons: [{ icon }] }
  })
