/*
 * Shows the options as check boxes in sections, one for each group, all open at first. The
 * selection is not kept here: a click reports the opposite of what is selected now, and the new
 * state comes back through the props.
 */
import { Accordion } from '@/components/molecules/Accordion/Accordion'
import { List } from '@/components/organisms/List/List'
import { ListControlType } from '@/components/organisms/List/ListControlType'
import { runtimeKey } from '@/helpers/languages/runtimeKey'
import type { FilterControlProps } from './FilterControlProps'

export const CheckboxGroupFilter = ({ options, selected, label, onChange }: FilterControlProps) => {
  // The Set keeps the order in which the groups first appear. An option without a group gives
  // flatMap an empty list and so lands in no section.
  const groups = [...new Set(options.flatMap(({ group }) => group ?? []))]
  const showOptions = (name: string) => (
    <List
      items={options
        .filter(({ group }) => group === name)
        .map(({ value, label }) => ({
          id: value,
          label,
          control: {
            type: ListControlType.CHECKBOX,
            props: { name, value, checked: selected.includes(value) },
          },
        }))}
      onChange={(_, value) => onChange(value, !selected.includes(value))}
    />
  )

  return (
    <Accordion
      allowMultipleSectionOpen
      defaultOpenedSections={groups}
      titleCustomClass="bodySBold"
      sections={groups.map(name => ({
        id: name,
        title: label(runtimeKey(name)),
        content: showOptions(name),
      }))}
    />
  )
}
