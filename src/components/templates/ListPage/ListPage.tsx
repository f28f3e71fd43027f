import { type ReactElement, type ReactNode, useDeferredValue } from 'react'
import { EmptyIllustration } from '@/components/atoms/Illustrations/EmptyIllustration'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import {
  InfiniteTilesList,
  type InfiniteTilesListProps,
} from '@/components/organisms/TilesList/InfiniteTilesList'
import type { TileItem } from '@/components/organisms/TilesList/types'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import { Column } from '../Container/Column'
import { Container } from '../Container/Container'
import { type Fetched, Loadable } from '../Loadable/Loadable'
import { TitledPage, type TitledPageProps } from '../TitledPage/TitledPage'
import styles from './ListPage.module.css'
import { SearchAndFilterBar } from './SearchAndFilterBar'
import { type ListFilterConfig, type ListSearchConfig, useListFiltering } from './useListFiltering'
import { type ListSettingsProps, useKeptSettings } from './useListSettings'

export interface ListPageProps<Item extends TileItem>
  extends Omit<InfiniteTilesListProps<Item>, 'items' | 'selection'>,
    Omit<TitledPageProps, 'actions'>,
    // What the module keeps of search and filters.
    Partial<ListSettingsProps> {
  items: Item[] | null | undefined
  /** What the items come from. Until it is there, its wait or failure takes the place of the list. */
  fetched?: Fetched<unknown>
  search?: ListSearchConfig<NoInfer<Item>>
  filter?: ListFilterConfig
  hideFilterTitle?: boolean
  /** Stands above the search. */
  listTopContent?: ReactNode
  listHeader?: ReactNode
  description?: ReactNode
  /** The second column: `Column.Side` or `Column.Complementary`. */
  aside: ReactElement
  /** An `ActionsBar`. */
  actions?: ReactNode
}

const NothingFound = withModuleLang()(({ label }: LangProps) =>
  label('Your selection did not return any result.'),
)
const noItems: never[] = []
const nothingFound = { icon: <EmptyIllustration />, title: <NothingFound /> }

/** A page with a list that can be searched and filtered. Page and list each take their own settings. */
export const ListPage = <Item extends TileItem>({
  items,
  fetched,
  settings,
  onSettingsChange,
  hideFilterTitle,
  listTopContent,
  listHeader,
  description,
  noResults = nothingFound,
  config,
  aside,
  actions,
  children,
  ...props
}: ListPageProps<Item>) => {
  const { search, filter } = useKeptSettings(
    { settings, onSettingsChange },
    props.search,
    props.filter,
  )
  const { filterItems, ...controls } = useListFiltering({
    items: items ?? noItems,
    filter,
    search,
  })
  const list = (
    <InfiniteTilesList
      // Long texts are read one below the other.
      twoTilesColumns={!props.longTileTextVisible}
      {...props}
      items={filterItems}
      // What is found shows, also in a section that was closed.
      config={controls.searchString ? { ...config, collapsibleSections: false } : config}
      noResults={noResults}
      selection={JSON.stringify([controls.searchString, controls.filtering])}
    />
  )
  // Typing, and the filters' own answer to a tap, never wait for the list.
  const results = useDeferredValue(
    fetched ? (
      <Loadable {...fetched} hasMainAction={Boolean(actions)}>
        {() => list}
      </Loadable>
    ) : (
      list
    ),
  )

  return (
    <TitledPage {...props}>
      <Container>
        <Column.Main>
          {listTopContent}
          {(search || Boolean(filter?.filters.length)) && (
            <SearchAndFilterBar
              {...controls}
              search={search}
              filter={filter}
              hideFilterTitle={hideFilterTitle}
            />
          )}
          {listHeader && (
            <Title tag={TitleTag.H2} size={TitleSize.SUBTITLEL}>
              {listHeader}
            </Title>
          )}
          {description}
          <div className={styles.results}>{results}</div>
          {children}
        </Column.Main>
        {aside}
        {actions}
      </Container>
    </TitledPage>
  )
}
