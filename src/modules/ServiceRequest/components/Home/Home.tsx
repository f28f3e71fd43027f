/*
 * Shows the user's service requests as a searchable list of tiles with a status filter and a
 * button for a new request. The fetched requests are turned into tiles and, separately, into a
 * filter that answers with request ids; ListPage receives both, along with the fetch state and the
 * list settings, which the parent holds.
 */
import { useMemo } from 'react'
import { Button } from '@/components/atoms/Button/Button'
import { ServiceRequestIcon } from '@/components/atoms/Icons/ServiceRequestIcon'
import { ViewIcon } from '@/components/atoms/Icons/ViewIcon'
import { MessageIllustration } from '@/components/atoms/Illustrations/MessageIllustration'
import { ActionsBar } from '@/components/organisms/ActionsBar/ActionsBar'
import { FilterDisplayType } from '@/components/organisms/Filters/FilterDisplayType'
import type { TileItem } from '@/components/organisms/TilesList/types'
import { Column } from '@/components/templates/Container/Column'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import type { ListSettingsProps } from '@/components/templates/ListPage/useListSettings'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import type { LangProps } from '@/helpers/languages/types'
import { SERVICE_REQUEST_STATUS } from '../../config/statusMap'
import { withLang } from '../../context/withLang'
import { getDisplayStatus } from '../../helpers/getDisplayStatus'
import { toRequestTile } from '../../helpers/toRequestTile'
import type { ServiceRequestItem } from '../../types/ServiceRequestItem'

interface HomeProps extends ListSettingsProps {
  serviceRequests: Fetched<ServiceRequestItem[]>
  onCreate: () => void
}

/**
 * These values are compared with the result of getDisplayStatus and also complete the label keys
 * "status: ...", so each of them needs a text.
 */
const { OPEN, PENDING, CLOSED } = SERVICE_REQUEST_STATUS
const searchableKeys = ['title', 'description'] as const
/**
 * One shared array keeps requests the same object between renders while there is no data. A new []
 * each time would make both memos below run again.
 */
const none: ServiceRequestItem[] = []

const View = ({
  serviceRequests,
  settings,
  onSettingsChange,
  onCreate,
  label,
  languageCode,
}: HomeProps & LangProps<'ServiceRequest', 'Home' | 'Widget'>) => {
  const requests = serviceRequests.data ?? none
  // Each tile links to its request, and the icon in its corner leads to the same path. The icon
  // element is made once and shared by the tiles.
  const items = useMemo(() => {
    const seeMore = <ViewIcon title={label('See more')} />
    return requests.map((request): TileItem => {
      const tile = toRequestTile(request, label, languageCode)
      return { ...tile, cornerAction: { element: seeMore, link: { to: tile.linkPath } } }
    })
  }, [requests, label, languageCode])
  const filter = useMemo(
    () => ({
      filters: [
        {
          id: 'filter_sr_status',
          displayType: FilterDisplayType.EXPANDED,
          options: [
            { value: 'all', label: label('status: all'), default: true },
            ...[OPEN, PENDING, CLOSED].map(value => ({ value, label: label(`status: ${value}`) })),
          ],
          // Takes the chosen option values and returns the ids of the requests to keep. An empty
          // choice falls back to 'all'. With OPEN chosen and requests displayed as OPEN, CLOSED,
          // OPEN, the ids of the first and third come back.
          apply: ([chosen = 'all']: string[]) =>
            requests
              .filter(request => chosen === 'all' || getDisplayStatus(request) === chosen)
              .map(({ id }) => id),
        },
      ],
    }),
    [requests, label],
  )

  // The invitation to make a first request is passed only when there are no requests at all. When
  // there are some but the search or filter matches none, noResults is undefined and the message
  // is left to ListPage.
  return (
    <ListPage
      title={label('Ref: Page title')}
      hasBackLink={false}
      fetched={serviceRequests}
      items={items}
      search={{ searchableKeys }}
      filter={filter}
      settings={settings}
      onSettingsChange={onSettingsChange}
      hideFilterTitle
      noResults={
        requests.length === 0
          ? {
              icon: <ServiceRequestIcon className="service_icon" />,
              title: label('Make your first service request'),
            }
          : undefined
      }
      aside={
        <Column.Complementary>
          <MessageIllustration />
        </Column.Complementary>
      }
      actions={
        <ActionsBar>
          <Button onClick={onCreate}>{label('request service')}</Button>
        </ActionsBar>
      }
    />
  )
}

export const Home = withLang(['Home', 'Widget'])(View)
