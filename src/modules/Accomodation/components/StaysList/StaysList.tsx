/*
 * Lists the stays as searchable tiles that link to their details, with a filter for past stays or
 * current and future ones. View turns each stay into a tile, while the filter works on the stays
 * themselves and answers with ids. Fetch state, search and settings are passed on to ListPage.
 * Days are compared as text from formatDay, against the current day from useToday.
 */
import { useMemo } from 'react'
import { ViewIcon } from '@/components/atoms/Icons/ViewIcon'
import { StaysIllustration } from '@/components/atoms/Illustrations/StaysIllustration'
import { WholeTexts } from '@/components/atoms/WholeTexts/WholeTexts'
import { FilterDisplayType } from '@/components/organisms/Filters/FilterDisplayType'
import type { TileItem } from '@/components/organisms/TilesList/types'
import { Column } from '@/components/templates/Container/Column'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import type { ListSettingsProps } from '@/components/templates/ListPage/useListSettings'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import { formatDateWithWeekday } from '@/helpers/dates/formatDateWithWeekday'
import { formatDay } from '@/helpers/dates/formatDay'
import { parseLocalDate } from '@/helpers/dates/parseLocalDate'
import { useToday } from '@/helpers/dates/useToday'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { fillPath } from '@/helpers/navigation/fillPath'
import { pagePaths } from '../../config'
import { withLang } from '../../context/withLang'
import type { StayItem } from '../../types/StayItem'
import { StayStatus } from '../StayStatus'

interface StaysListProps extends ListSettingsProps {
  stays: Fetched<StayItem[]>
}

/**
 * One shared array, so that the filter isn't rebuilt on each render while there is no data.
 */
const none: StayItem[] = []
/**
 * The title joins reservation number and site name, so a search finds either, but not a date or a
 * status.
 */
const searchableKeys = ['title'] as const
const inSentence = { textTransform: 'capitalize', end: 'colon' } as const

/** The day of the departure still belongs to the stay. */
const isPastStay = ({ departureDateLocal }: StayItem, today: string) =>
  departureDateLocal !== undefined && formatDay(parseLocalDate(departureDateLocal)) < today

const View = ({
  stays,
  settings,
  onSettingsChange,
  label,
  languageCode,
}: StaysListProps & LangProps<'Accomodation', 'StaysList'>) => {
  const list = stays.data ?? none
  const today = useToday()
  // Built anew only when the stays, the day or the language function change. The day has to be
  // among them, or a stay would not move to the past at midnight.
  const filter = useMemo(
    () => ({
      filters: [
        {
          id: 'filters_period',
          name: label('filter label: period', capitalize),
          displayType: FilterDisplayType.EXPANDED,
          options: [
            { value: 'current_future', label: label('Current and future stays'), default: true },
            { value: 'past', label: label('Ref: Past') },
          ],
          // Whatever is chosen other than "past", even nothing, gives the current and future
          // stays. One that departs on 2021-10-05 is current on that day, as "2021-10-05" <
          // "2021-10-05" is false, and past from 2021-10-06. One without a departure date is never
          // past.
          apply: ([period]: string[]) =>
            list
              .filter(stay => isPastStay(stay, today) === (period === 'past'))
              .map(({ id }) => id),
        },
      ],
    }),
    [list, today, label],
  )

  const toItem = (stay: StayItem): TileItem => {
    const { id, reservationNumber, siteName, arrivalDateLocal, departureDateLocal, status } = stay
    const linkPath = fillPath(pagePaths.StayDetails, { id })
    // Word and date go together: when a date is missing, its "from" or "to" is left out too.
    const dates = [
      [label('from (followed by a date, or date and time)', inSentence), arrivalDateLocal],
      [label('to (followed by a date, or date and time)', inSentence), departureDateLocal],
    ].flatMap(([word, date]) =>
      date ? word + formatDateWithWeekday(parseLocalDate(date), languageCode) : [],
    )
    // The tile and its corner icon lead to the same page. A missing reservation number or site
    // name leaves no stray dash in the title.
    return {
      id,
      title: [reservationNumber, siteName].filter(Boolean).join(' - '),
      description: <WholeTexts texts={dates} />,
      addendum: <StayStatus status={status} />,
      linkPath,
      cornerAction: { element: <ViewIcon title={label('See more')} />, link: { to: linkPath } },
    }
  }

  return (
    <ListPage
      title={label('Ref: Page title')}
      hasBackLink={false}
      fetched={stays}
      items={list.map(toItem)}
      search={{
        searchableKeys,
        placeholder: label('Ref: Search'),
      }}
      filter={filter}
      settings={settings}
      onSettingsChange={onSettingsChange}
      hideFilterTitle
      longTileTextVisible
      aside={
        <Column.Complementary>
          <StaysIllustration />
        </Column.Complementary>
      }
    />
  )
}

export const StaysList = withLang(['StaysList'])(View)
