import { useEffect, useEffectEvent } from 'react'
import { useSyncedState } from '@/components/hooks/useSyncedState'
import type { CardOption } from './OptionCard'

interface CardSelection {
  /** The option that was tapped. */
  value: string
  isSelected: boolean
  allSelected: string[]
}

export interface SelectionOptions {
  options: CardOption[]
  values?: string[]
  onChange: (selection: CardSelection) => void
  isMultiple?: boolean
  /** A single choice can be changed, but not taken back; an option without others chooses itself. */
  preventUnselect?: boolean
  /** Reports the given values at the start, for callers that keep none of their own. */
  selectOnLoad?: boolean
}

export const useSelection = ({
  options,
  values = [],
  onChange,
  isMultiple = true,
  preventUnselect = false,
  selectOnLoad = false,
}: SelectionOptions) => {
  const [selected, setSelected] = useSyncedState(values)

  const choose = (value: string) => {
    const others = isMultiple ? selected.filter(other => other !== value) : []
    const isSelected = !selected.includes(value) || (preventUnselect && !isMultiple)
    const allSelected = isSelected ? [...others, value] : others
    setSelected(allSelected)
    onChange({ value, isSelected, allSelected })
  }

  const reportGiven = useEffectEvent(() => {
    for (const value of values) onChange({ value, isSelected: true, allSelected: values })
  })
  useEffect(() => {
    if (selectOnLoad) reportGiven()
  }, [selectOnLoad])

  const chooseLone = useEffectEvent(choose)
  const isLone = preventUnselect && options.length === 1 && !selected.some(Boolean)
  const lone = isLone ? options[0]?.value : undefined
  useEffect(() => {
    if (lone) chooseLone(lone)
  }, [lone])

  return { selected, choose }
}
