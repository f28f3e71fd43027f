/*
 * Shows the card grid with several choices out of many, with a single choice out of two, and with
 * long labels beneath icons. The first state has six options, so with the default limit of 5 it
 * starts with four cards, and "Kosher" and "Low salt" wait behind "See more".
 */
import { RestaurantIcon } from '@/components/atoms/Icons/RestaurantIcon'
import { ShoppingBagIcon } from '@/components/atoms/Icons/ShoppingBagIcon'
import { VeganIcon } from '@/components/atoms/Icons/VeganIcon'
import { MultiCardSelect } from './MultiCardSelect'

/**
 * The label doubles as the value, which is also the React key, so the labels of one state must
 * differ.
 */
const toOptions = (...labels: string[]) => labels.map(label => ({ value: label, label }))
/**
 * Enough for the gallery: the component keeps the selection itself and just reports changes here.
 */
const noop = () => {}

export const gallery = {
  title: 'Multi-card select',
  states: {
    'Several of many': () => (
      <MultiCardSelect
        name="diets"
        options={toOptions('Vegan', 'Vegetarian', 'Without gluten', 'Halal', 'Kosher', 'Low salt')}
        values={['Vegan', 'Halal']}
        onChange={noop}
      />
    ),
    'One of two': () => (
      <MultiCardSelect
        options={[
          { value: 'pickup', label: 'Pickup', icon: <ShoppingBagIcon width={24} height={24} /> },
          { value: 'eatIn', label: 'Eat-in', icon: <RestaurantIcon width={24} height={24} /> },
        ]}
        values={['pickup']}
        isMultiple={false}
        preventUnselect
        iconOnTheLeft
        columns={2}
        onChange={noop}
      />
    ),
    'With icons and long texts': () => (
      <MultiCardSelect
        options={toOptions(
          'Vegetarisch',
          'Nahrungsmittelunverträglichkeit',
          'Ohne glutenhaltiges Getreide und ohne Nüsse',
        ).map(option => ({ ...option, icon: <VeganIcon width={24} height={24} /> }))}
        isBoldLabel={false}
        onChange={noop}
      />
    ),
  },
}
