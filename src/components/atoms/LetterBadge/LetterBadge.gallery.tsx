/*
 * Shows the badge where it stands in for an icon, on the cards of a select. The selection is
 * fixed, as `onChange` does nothing.
 */
import { MultiCardSelect } from '@/components/molecules/MultiCardSelect/MultiCardSelect'
import { LetterBadge } from './LetterBadge'

/**
 * Value and label are the same text, so `values` must repeat a label exactly: `['VN', 'Vegan']` is
 * selected by `Vegan`, not by `VN`.
 */
const toOption = ([letters = '', label = '']: string[]) => ({
  value: label,
  label,
  icon: <LetterBadge>{letters}</LetterBadge>,
})

export const gallery = {
  title: 'Letter badge',
  states: {
    Diets: () => (
      <MultiCardSelect
        options={[
          ['VN', 'Vegan'],
          ['V', 'Vegetarian'],
          ['M', 'Mindful'],
        ].map(toOption)}
        values={['Vegan']}
        onChange={() => {}}
      />
    ),
    // A single choice still passes its value in an array.
    Sizes: () => (
      <MultiCardSelect
        options={[
          ['S', '250 g, € 4.20'],
          ['XXL', '600 g, € 7.90'],
        ].map(toOption)}
        values={['250 g, € 4.20']}
        isMultiple={false}
        isBoldLabel={false}
        columns={2}
        onChange={() => {}}
      />
    ),
  },
}
