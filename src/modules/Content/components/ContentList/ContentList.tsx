/*
 * Lists a site's news as tiles that can be searched by title and narrowed by category. The fetched
 * contents feed two memoized values, the tiles and the filter, which ListPage combines with the
 * settings. Those settings are owned by the caller, so they do not depend on this component
 * staying mounted.
 */
import { useMemo } from 'react'
import { MessageIllustration } from '@/components/atoms/Illustrations/MessageIllustration'
import { FilterDisplayType } from '@/components/organisms/Filters/FilterDisplayType'
import type { TileItem } from '@/components/organisms/TilesList/types'
import { Column } from '@/components/templates/Container/Column'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import type { ListSettingsProps } from '@/components/templates/ListPage/useListSettings'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import { getWords } from '@/helpers/html/getWords'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import { toContentTile } from '../../helpers/toContentTile'
import type { ContentItem } from '../../types/ContentItem'

interface ContentListProps extends ListSettingsProps {
  contents: Fetched<ContentItem[]>
}

/** What the list can be narrowed to. */
const CONTENT_CATEGORIES = {
  ALL: 'all',
  PROMOTIONAL: 'promotional',
  FEATURED: 'featured',
  OTHER: 'other',
} as const

const { ALL, PROMOTIONAL, FEATURED, OTHER } = CONTENT_CATEGORIES
const searchableKeys = ['title'] as const
/**
 * One shared array for the time without data. A new [] on each render would be a new dependency
 * each time and make both memos below recompute.
 */
const none: ContentItem[] = []

/**
 * Compares in lower case, so 'Promotional' gives 'promotional'. A type that is neither promotional
 * nor featured, such as 'Normal', counts as other, and so does a missing one.
 */
const getCategory = ({ type = '' }: ContentItem) =>
  [PROMOTIONAL, FEATURED].find(category => category === type.toLowerCase()) ?? OTHER

/** Takes out of the markup only what is shown: a site may have hundreds of news. */
const Words = ({ of: details = '' }: { of?: string }) => getWords(details)

const View = ({
  contents,
  settings,
  onSettingsChange,
  label,
  languageCode,
}: ContentListProps & LangProps<'Content', 'ContentList'>) => {
  const list = contents.data ?? none
  const items = useMemo(
    () =>
      list.map((item): TileItem => {
        // The tile's description holds the date at first. It moves to the addendum to make room
        // for the words of the text, and those are only extracted when the element created here is
        // rendered.
        const { description: date, ...tile } = toContentTile(item, label, languageCode)
        return { ...tile, description: <Words of={item.details} />, addendum: date }
      }),
    [list, label, languageCode],
  )
  const filter = useMemo(
    () => ({
      filters: [
        {
          id: 'filter_content_type',
          displayType: FilterDisplayType.EXPANDED,
          options: [
            { value: ALL, label: label('Ref: category - all'), default: true },
            ...([PROMOTIONAL, FEATURED, OTHER] as const).map(value => ({
              value,
              label: label(`Ref: category - ${value}`),
            })),
          ],
          // Returns ids, not items, and looks at the first chosen value only. With 'all' every
          // item passes; with 'other' a 'Normal' item passes and a 'Featured' one does not.
          apply: ([chosen]: string[]) =>
            list.filter(item => chosen === ALL || getCategory(item) === chosen).map(({ id }) => id),
        },
      ],
    }),
    [list, label],
  )

  return (
    <ListPage
      title={label('Ref: Page title')}
      hasBackLink={false}
      fetched={contents}
      items={items}
      search={{ searchableKeys }}
      filter={filter}
      settings={settings}
      onSettingsChange={onSettingsChange}
      hideFilterTitle
      aside={
        <Column.Complementary>
          <MessageIllustration />
        </Column.Complementary>
      }
    />
  )
}

export const ContentList = withLang(['ContentList'])(View)
