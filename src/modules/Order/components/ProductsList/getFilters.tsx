/*
 * Builds the filter definitions for the dishes of a menu; those written out here each have an
 * apply that turns the chosen values into the ids of the dishes that pass. The options follow the
 * chosen moment, while most of the checks run over the dishes of all moments. Moment and isHiding
 * are choices too, but come in as arguments because they shape the other filters, so the caller
 * has to work them out first and build the definitions again when they change.
 */
import { LetterBadge } from '@/components/atoms/LetterBadge/LetterBadge'
import { createCategoryFilter } from '@/components/organisms/Filters/createCategoryFilter'
import type { FilterDefinition } from '@/components/organisms/Filters/FilterDefinition'
import { FilterDisplayType } from '@/components/organisms/Filters/FilterDisplayType'
import { FilterPosition } from '@/components/organisms/Filters/FilterPosition'
import { capitalize } from '@/helpers/languages/capitalize'
import { runtimeKey } from '@/helpers/languages/runtimeKey'
import type { Label, TextKey } from '@/helpers/languages/types'
import { defaultValues } from '../../config'
import { getAllergenIcon } from '../../helpers/getAllergenIcon'
import { HightlightAllergenFilterValues } from '../../types/HightlightAllergenFilterValues'
import type { OrderAllergen } from '../../types/MenuAllergen'
import type { ProductListItem } from '../../types/ProductListItem'

const { ALWAYS_IN_MODAL, INVISIBLE, NOT_IN_MODAL } = FilterPosition
const { minCalories, maxCalories } = defaultValues
/**
 * The value is what a choice is stored as, and the flag names the field of a dish that is tested
 * for it; a new kind needs a flag that ProductListItem has.
 */
const dishKinds = [
  { value: 'vegan', flag: 'isVegan', text: 'Ref: Vegan', letters: 'VN' },
  { value: 'vegetarian', flag: 'isVegetarian', text: 'Ref: Vegeterian', letters: 'V' },
  { value: 'mindful', flag: 'isMindful', text: 'Ref: Mindful', letters: 'M' },
] as const

interface FiltersOptions {
  /** The dishes of all meals. */
  products: ProductListItem[]
  /**
   * Without duplicates, since each becomes an option. With fewer than two there is nothing to
   * choose, and the filter is made invisible.
   */
  moments: string[]
  /** The chosen one of them. */
  moment: string | undefined
  /** Dishes with a chosen allergen are left out, rather than marked. */
  isHiding: boolean
  /** What one can filter by at the site. */
  allergens: OrderAllergen[]
  label: Label<TextKey<'Order', 'ProductsList'>>
}

/** What the dishes of a menu are filtered by. */
export const getFilters = ({
  products,
  moments,
  moment,
  isHiding,
  allergens,
  label,
}: FiltersOptions): FilterDefinition[] => {
  // Keeps the order of the products and gives back ids, not dishes.
  const pick = (passes: (product: ProductListItem) => boolean) =>
    products.filter(passes).map(({ id }) => id)
  // For choices that leave nothing out: calories at the full range, allergens that are only
  // marked, and the highlight filter itself, whose choice takes effect through isHiding.
  const all = () => pick(() => true)

  // Only the label is translated. The value stays the raw name, because useProducts compares it
  // with the names in the menu.
  const toOption = (name: string) => ({
    value: name,
    label: label(runtimeKey(name), capitalize),
  })
  // Basis for the categories and kinds on offer, so that no category is listed which has no dish
  // at this moment.
  const offered = products.filter(product => product.moment === moment)
  // A Set keeps the order of first appearance: Soup, Main, Soup gives Soup, Main.
  const categories = [...new Set(offered.map(({ category }) => category))]
  // Vegan and vegetarian are offered in any case, mindful only if a dish of this moment has it.
  // The number of columns follows, so it is 2 or 3.
  const kinds = dishKinds.filter(
    ({ flag }) => flag !== 'isMindful' || offered.some(({ isMindful }) => isMindful),
  )
  // Shared by both allergen filters, which thus appear and vanish together.
  const allergenPosition = allergens.length > 0 ? ALWAYS_IN_MODAL : INVISIBLE
  const more = { seeMoreLabel: label('Ref: see more'), seeLessLabel: label('Ref: see less') }

  return [
    {
      id: 'filter_moment',
      name: label('Ref: filter label: moment', capitalize),
      position: moments.length > 1 ? NOT_IN_MODAL : INVISIBLE,
      displayType: FilterDisplayType.EXPANDED,
      withTitle: false,
      options: moments.map(toOption),
      // Needs no values: the choice has already gone into offered by way of moment.
      apply: () => offered.map(({ id }) => id),
    },
    createCategoryFilter({
      id: 'filter_category',
      name: label('Ref: filter label: category', capitalize),
      position: NOT_IN_MODAL,
      withTitle: false,
      items: products,
      categories: categories.map(toOption),
      all: label('Ref: all', capitalize),
    }),
    {
      id: 'filter_dishes',
      name: label('Ref: filter label: dishes', capitalize),
      position: ALWAYS_IN_MODAL,
      displayType: FilterDisplayType.MULTIPLE_SELECT,
      multiple: true,
      columns: kinds.length,
      ...more,
      options: kinds.map(({ value, text, letters }) => ({
        value,
        label: label(text),
        icon: <LetterBadge>{letters}</LetterBadge>,
      })),
      // Looks through the kinds on offer, not through the values. If mindful is still chosen from
      // another moment but no dish has it now, it is skipped instead of emptying the list.
      apply: values => {
        const wanted = kinds.filter(({ value }) => values.includes(value))
        // A dish has to meet all chosen kinds: vegan and mindful together leave only dishes that
        // are both. With none chosen, every() is true for an empty array and all dishes pass.
        return pick(product => wanted.every(({ flag }) => product[flag]))
      },
    },
    {
      id: 'filter_calories',
      name: label('Ref: filter label: max calories'),
      position: ALWAYS_IN_MODAL,
      displayType: FilterDisplayType.RANGE,
      defaultValue: maxCalories,
      min: minCalories,
      max: maxCalories,
      customMaxLabel: `${maxCalories}+`,
      unit: 'kcal',
      // The value is turned into a number first; a missing one becomes NaN, fails the integer
      // check and sets no limit.
      apply: ([value]) => {
        const limit = Number(value)
        // The top of the range means no limit, as its label with the plus says. Below it, dishes
        // without known calories drop out: if 500 is under the maximum, a dish of 499 passes,
        // while one of 500 or of unknown calories doesn't.
        return Number.isInteger(limit) && limit < maxCalories
          ? pick(({ calories }) => calories !== undefined && calories < limit)
          : all()
      },
    },
    {
      id: 'filter_allergens',
      name: label('Ref: filter label: allergens', capitalize),
      position: allergenPosition,
      displayType: FilterDisplayType.MULTIPLE_SELECT,
      multiple: true,
      columns: 3,
      ...more,
      options: allergens.map(({ name, allergen }) => {
        // Needs the capital letter, as JSX takes a lower-case name for an HTML element.
        const Icon = getAllergenIcon(allergen)
        return { value: allergen, label: name, icon: <Icon /> }
      }),
      // Also those that the site doesn't name, or not yet.
      apply: kinds =>
        isHiding ? pick(product => !product.allergens.some(kind => kinds.includes(kind))) : all(),
    },
    {
      id: 'filter_allergens_highlight',
      name: label('Ref: filter label: highlight', capitalize),
      text: label('Ref: Highlight text'),
      position: allergenPosition,
      displayType: FilterDisplayType.MULTIPLE_SELECT,
      excludeCount: true,
      preventUnselect: true,
      columns: 2,
      options: [
        {
          value: HightlightAllergenFilterValues.Hightlight,
          label: label('Ref: Highlight'),
          default: true,
        },
        { value: HightlightAllergenFilterValues.Hide, label: label('Ref: Hide') },
      ],
      apply: all,
    },
  ]
}
