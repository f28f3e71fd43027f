import { Card } from '@/components/atoms/Card/Card'
import { TitleTag } from '@/components/atoms/Title/Title'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { List } from '@/components/organisms/List/List'
import { runtimeKey } from '@/helpers/languages/runtimeKey'
import { changeSelection } from '../../helpers/changeSelection'
import { getModifierItems } from '../../helpers/getModifierItems'
import type { MenuModifier } from '../../types/MenuModifier'
import type { ProductDetailsLabel } from '../../types/ProductDetailsLabel'
import type { SelectedModifier } from '../../types/SelectedModifier'
import styles from './ProductDetails.module.css'

interface MenuModifiersProps {
  modifiers: MenuModifier[]
  selectedModifiers: SelectedModifier[]
  onChange: (selectedModifiers: SelectedModifier[]) => void
  label: ProductDetailsLabel
  languageCode: string
  currency?: string
}

/** What a dish can be made of, group by group. */
export const MenuModifiers = ({
  modifiers,
  selectedModifiers,
  onChange,
  label,
  languageCode,
  currency,
}: MenuModifiersProps) =>
  modifiers.map(modifier => (
    <Card
      key={modifier.id}
      title={{
        tag: TitleTag.H2,
        children: label(runtimeKey(modifier.name)),
        small: modifier.min > 0 && `(${modifier.min} ${label('Ref: minimum required')})`,
      }}
    >
      <div className={styles.parts}>
        {modifier.firstFree > 0 && (
          <Notification look={NotificationLook.SUCCESS} title={label('Ref: First item free')} />
        )}
        <List
          items={getModifierItems(modifier, { selectedModifiers, label, languageCode, currency })}
          onChange={(rows, changedId) =>
            onChange(changeSelection(selectedModifiers, modifier, rows, changedId))
          }
        />
      </div>
    </Card>
  ))
