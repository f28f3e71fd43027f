/*
 * Draws a card for each group of options, with its rules, its rows and the message on what is
 * wrong with the choice. It keeps no state: the selection and the errors come in as props, and a
 * change goes out through onChange, worked out by changeSelection from the old selection and the
 * new rows. showGroup finds a card's content through the ids given to it here, so it works while
 * the groups are on the page.
 */
import { Card } from '@/components/atoms/Card/Card'
import { FieldMessage } from '@/components/atoms/Field/FieldMessage'
import { TitleTag } from '@/components/atoms/Title/Title'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { List } from '@/components/organisms/List/List'
import { runtimeKey } from '@/helpers/languages/runtimeKey'
import { changeSelection } from '../../helpers/changeSelection'
import { getModifierItems } from '../../helpers/getModifierItems'
import type { ChosenModifier } from '../../types/DishChoice'
import type { MenuModifier } from '../../types/MenuModifier'
import type { ProductDetailsLabel } from '../../types/ProductDetailsLabel'
import styles from './ProductDetails.module.css'

interface MenuModifiersProps {
  modifiers: MenuModifier[]
  selectedModifiers: ChosenModifier[]
  /** What is wrong with the choice in a group, by the ids of the groups. */
  errors: Record<number, string>
  /**
   * Gets the selection for the whole dish and not just for the group that changed, as the caller
   * puts it in place of the old one.
   */
  onChange: (selectedModifiers: ChosenModifier[]) => void
  label: ProductDetailsLabel
  languageCode: string
  currency?: string
}

/**
 * The one source of the ids. Group 12 gets modifier-12, and its title and message add -title and
 * -message to that; the list refers to both for its name and description, and showGroup looks for
 * the bare id.
 */
const getGroupId = (id: number) => `modifier-${id}`

/** Leads to a group and its first option. */
export const showGroup = (id: number) => {
  // Is null if the group is not on the page; the optional calls below then do nothing.
  const group = document.getElementById(getGroupId(id))
  group
    ?.querySelector<HTMLElement>('input, [aria-disabled="false"]')
    ?.focus({ preventScroll: true })
  // The focus was set without scrolling, so that this one scroll decides how the page moves. It
  // jumps at once for users who asked for less motion.
  const isCalm = window.matchMedia('(prefers-reduced-motion: reduce)').matches
  group?.scrollIntoView({ behavior: isCalm ? 'instant' : 'smooth', block: 'center' })
}

/** What a dish can be made of, group by group. */
export const MenuModifiers = ({
  modifiers,
  selectedModifiers,
  errors,
  onChange,
  label,
  languageCode,
  currency,
}: MenuModifiersProps) =>
  modifiers.map(modifier => (
    <Card
      key={modifier.id}
      title={{
        id: `${getGroupId(modifier.id)}-title`,
        tag: TitleTag.H2,
        children: label(runtimeKey(modifier.name)),
        small: modifier.min > 0 && `(${modifier.min} ${label('Ref: minimum required')})`,
      }}
    >
      <div id={getGroupId(modifier.id)} className={styles.parts}>
        {modifier.firstFree > 0 && (
          <Notification look={NotificationLook.SUCCESS} title={label('Ref: First item free')} />
        )}
        <List
          role="group"
          aria-labelledby={`${getGroupId(modifier.id)}-title`}
          aria-describedby={`${getGroupId(modifier.id)}-message`}
          items={getModifierItems(modifier, { selectedModifiers, label, languageCode, currency })}
          onChange={rows => onChange(changeSelection(selectedModifiers, modifier, rows))}
        />
        <FieldMessage
          id={`${getGroupId(modifier.id)}-message`}
          text={errors[modifier.id]}
          hasError
        />
      </div>
    </Card>
  ))
