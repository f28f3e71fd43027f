/*
 * Shows the list page in the states a visitor can meet: searchable and filtered, with a filter
 * alone, loading, failed, and with nothing found. Forty items are made from five places, and the
 * filters answer from those same forty, whatever part of them a state passes on. Each state is a
 * function that renders a page within its own `SampleStore`. Loading and failed differ in one
 * flag, so one helper makes both.
 */
import { PlaceIllustration } from '@/components/atoms/Illustrations/PlaceIllustration'
import { getSamplePicture } from '@/components/gallery/getSamplePicture'
import { SampleStore } from '@/components/gallery/SampleStore'
import { FilterDisplayType } from '@/components/organisms/Filters/FilterDisplayType'
import { FilterPosition } from '@/components/organisms/Filters/FilterPosition'
import { Column } from '../Container/Column'
import { ListPage } from './ListPage'
import type { ListFilterConfig } from './useListFiltering'

const places = [
  { title: 'Canteen', kind: 'food', level: 'Ground floor', description: 'Breakfast and lunch' },
  { title: 'Coffee bar', kind: 'food', level: 'Ground floor', description: 'Open until six' },
  { title: 'Roof terrace', kind: 'outside', level: 'Fifth floor', description: 'Closed in winter' },
  { title: 'Fitness room', kind: 'sports', level: 'Basement', description: 'Bring your badge' },
  { title: 'Bicycle garage', kind: 'outside', level: 'Basement', description: 'With a pump' },
]

/**
 * The places recur every five items: index 7 takes `places[2]` and becomes "Roof terrace, building
 * 8" with the id "7". The ids have to be unique, as the filters tell items apart by them alone.
 */
const items = Array.from({ length: 40 }, (_, index) => {
  const place = places[index % places.length] ?? places[0]
  return {
    ...place,
    id: `${index}`,
    title: `${place?.title}, building ${index + 1}`,
    imgInfo: { src: getSamplePicture(index), alt: '' },
    linkPath: `/facilities/${index}`,
  }
})

/**
 * Answers with ids, as a filter's `apply` must. Both "all" and an empty choice let everything
 * through; the floors need the second, since they have no "all" among their options. Ids of items
 * that a state does not show do no harm, because the answer is only used to keep or drop items
 * that are there.
 */
const getIds = (key: 'kind' | 'level', values: string[]) =>
  items
    .filter(item => values.includes('all') || !values.length || values.includes(item[key] ?? ''))
    .map(({ id }) => id)

/**
 * Declared once, outside the states, so that the record stays the same between renders; a new one
 * would set the filters back to their start. "Food and drinks" passes 16 of the 40 items and
 * "Sports" 8. The other 16, of the kind "outside", show under "All" only.
 */
const filter: ListFilterConfig = {
  filters: [
    {
      id: 'kind',
      displayType: FilterDisplayType.EXPANDED,
      options: [
        { value: 'all', label: 'All', default: true },
        { value: 'food', label: 'Food and drinks' },
        { value: 'sports', label: 'Sports' },
      ],
      apply: values => getIds('kind', values),
    },
    {
      id: 'level',
      name: 'Floor',
      position: FilterPosition.ALWAYS_IN_MODAL,
      displayType: FilterDisplayType.MULTIPLE_SELECT,
      multiple: true,
      options: [...new Set(places.map(({ level }) => level))].map(level => ({
        value: level,
        label: level,
      })),
      apply: values => getIds('level', values),
    },
  ],
}

const aside = (
  <Column.Complementary>
    <PlaceIllustration />
  </Column.Complementary>
)

/**
 * Returns a function, as a state has to be one. With no data the flag decides what stands in the
 * place of the list: the wait, or the failure with its retry. Search and filters are passed all
 * the same, since they stay usable meanwhile.
 */
const showMissing = (hasFailed: boolean) => () => (
  <SampleStore>
    <ListPage
      title="Facilities"
      fetched={{ data: undefined, hasFailed, onRetry: () => {} }}
      items={undefined}
      search={{ searchableKeys: ['title'] }}
      filter={filter}
      aside={aside}
    />
  </SampleStore>
)

export const gallery = {
  title: 'ListPage',
  states: {
    'With search and filters': () => (
      <SampleStore>
        <ListPage
          title="Facilities"
          hideFilterTitle
          items={items}
          search={{ searchableKeys: ['title', 'description'] }}
          filter={filter}
          aside={aside}
        />
      </SampleStore>
    ),
    'With a filter alone': () => (
      <SampleStore>
        <ListPage
          title="Facilities"
          listHeader="Near you"
          items={items.slice(0, 5)}
          filter={{ filters: filter.filters.slice(1) }}
          aside={aside}
        />
      </SampleStore>
    ),
    Loading: showMissing(false),
    Failed: showMissing(true),
    'Nothing found': () => (
      <SampleStore>
        <ListPage
          title="Facilities"
          items={items}
          search={{ searchableKeys: ['title'], searchString: 'swimming pool' }}
          aside={aside}
        />
      </SampleStore>
    ),
  },
}
